/** The address of a file that was just made, good until the file is deleted. */
export const lastingFile = async (file: string) => file;
