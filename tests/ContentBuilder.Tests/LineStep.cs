namespace ContentBuilder.Tests;

/// <summary>Copies text files and refuses the line "bad".</summary>
internal sealed class LineStep : IStep
{
    /// <summary>A text after which nothing more can be written.</summary>
    public const string FillsTheDisk = "full";

    public IEnumerable<Job> Plan(ContentFolder content) =>
        content.Files("", "*.txt").Select(file => new Job(content.NameOf(file), output => Copy(content, file, output)) { Files = [file] });

    private static void Copy(ContentFolder content, string file, Output output)
    {
        string[] lines = File.ReadAllLines(file);
        for (int i = 0; i < lines.Length; i++)
            if (lines[i] == "bad")
                output.Error(file, i + 1, "must not be bad");
        if (output.Errors.Count == 0) output.Write(content.NameOf(file), string.Join('\n', lines));
        if (lines.Contains(FillsTheDisk)) throw new DiskException(FillsTheDisk);
    }
}
