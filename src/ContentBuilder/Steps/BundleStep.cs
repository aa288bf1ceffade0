using System.IO.Compression;
using System.Xml.Linq;
using QvEngine.Storage;

namespace ContentBuilder.Steps;

/// <summary>
/// Packs what designers still change when the game is out, so that players get it without a new program: the boards, the rules and the
/// guides. The package has the same files; the content host has these bundles and their list. What lies in "Bundles/NAME" as it lies in a
/// package (a new hero's figure, say) makes the bundle of that name.
/// </summary>
internal sealed class BundleStep : IStep
{
    private const string Folder = "Host/bundles/Android";

    private static readonly string[] Sources = ["Bundles", "GameRuleData", "ImageGuideData", "Maps"];

    public IEnumerable<Job> Plan(ContentFolder content)
    {
        string[] files = [.. Sources.SelectMany(source => content.Files(source)).Where(static file => !file.EndsWith(".md", StringComparison.Ordinal))];
        return files.Length == 0 ? [] : [new Job("bundles", output => Make(content, files, output)) { Files = files, Code = ["ContentBuilder/Steps"] }];
    }

    private static void Make(ContentFolder content, string[] files, Output output)
    {
        var list = new XElement("AssetBundles");
        foreach (var source in files.GroupBy(file => PlaceOf(content.NameOf(file)).Bundle))
        {
            string name = source.Key;
            if (name[0] == '.' || !name.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-' or '.'))
            {
                output.Errors.Add($"Bundles/{name}: players' games take a bundle only when its name has letters of the Latin alphabet, digits and _ - . alone.");
                continue;
            }

            byte[] bundle = Pack(source.Select(file => (file, PlaceOf(content.NameOf(file)).Path)));
            output.Write($"{Folder}/{name}", bundle);
            list.Add(new XElement(
                "AssetBundle",
                new XAttribute("Index", list.Elements().Count()),
                new XAttribute("BundleName", name),
                new XAttribute("CRC", Crc32.Compute(bundle)),
                new XAttribute("URL", "Android"),
                new XAttribute("BundleSize", bundle.Length),
                new XAttribute("UpdateDate", "")));
        }

        output.Write($"{Folder}/AssetBundleList.xml", $"<?xml version=\"1.0\" encoding=\"utf-8\"?>\n{list}\n");
    }

    private static (string Bundle, string Path) PlaceOf(string name) => name.Split('/', 3) switch
    {
        ["Bundles", var bundle, var path] => (bundle.ToLowerInvariant(), path),
        ["Maps", ..] => ("mapdata", name),
        var parts => (parts[0].ToLowerInvariant(), name),
    };

    private static byte[] Pack(IEnumerable<(string File, string Name)> files)
    {
        using var packed = new MemoryStream();
        using (var archive = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (file, name) in files)
            {
                var entry = archive.CreateEntry(name, CompressionLevel.Optimal);
                entry.LastWriteTime = TableStep.TimeInArchives;
                using var content = entry.Open();
                content.Write(File.ReadAllBytes(file));
            }

        return packed.ToArray();
    }
}
