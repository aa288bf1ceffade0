namespace ContentBuilder.Steps;

/// <summary>Ships folders that need no work as they are: layouts, scripts and settings.</summary>
internal sealed class CopyStep : IStep
{
    private static readonly string[] Folders = ["Layouts", "Clips", "Effects", "Stories", "Tutorials", "ImageGuideData", "GameRuleData", "Config", "BuiltIn", "Host"];

    public IEnumerable<Job> Plan(ContentFolder content) =>
        from folder in Folders
        from file in content.Files(folder)
        where !file.EndsWith(".md", StringComparison.Ordinal)
        let name = content.NameOf(file)
        select new Job("copy " + name, output => output.Write(name, File.ReadAllBytes(file))) { Files = [file] };
}
