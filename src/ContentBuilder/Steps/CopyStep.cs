using QvApiModels.Endpoints;

namespace ContentBuilder.Steps;

/// <summary>Ships folders that need no work as they are: layouts, scripts and settings.</summary>
internal sealed class CopyStep : IStep
{
    private static readonly string[] Folders = ["Layouts", "Clips", "Effects", "Stories", "Tutorials", "ImageGuideData", "GameRuleData", "Config", "BuiltIn", "Host"];

    /// <summary>A build that asks no host plays by the same configuration.</summary>
    private const string LocalConfig = "BuiltIn/GameConfig/appconfig_local.json";

    public IEnumerable<Job> Plan(ContentFolder content) => Copies(content).Concat(
        content.Files("Host" + Path.GetDirectoryName(StaticFiles.AppConfig), Path.GetFileName(StaticFiles.AppConfig))
            .Select(static file => new Job(LocalConfig, output => output.Write(LocalConfig, File.ReadAllBytes(file))) { Files = [file] }));

    private static IEnumerable<Job> Copies(ContentFolder content) =>
        from folder in Folders
        from file in content.Files(folder)
        where !file.EndsWith(".md", StringComparison.Ordinal)
        let name = content.NameOf(file)
        select new Job("copy " + name, output => output.Write(name, File.ReadAllBytes(file))) { Files = [file] };
}
