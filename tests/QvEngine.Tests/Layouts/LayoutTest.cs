using QvEngine.Layouts;

namespace QvEngine.Tests.Layouts;

/// <summary>Gives each test a layout folder of its own.</summary>
public abstract class LayoutTest : EngineTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("layouts").FullName;

    protected LayoutTest() => LayoutLibrary.Register(typeof(LayoutTest).Assembly);

    public override void Dispose()
    {
        LayoutLibrary.Open("");
        Directory.Delete(_folder, true);
        base.Dispose();
    }

    /// <summary>Writes the files and reads layouts from them. The one called "Theme" holds the styles.</summary>
    protected void Write(params (string Path, string Xml)[] files)
    {
        foreach (var (path, xml) in files)
        {
            string file = Path.Combine(_folder, path + ".xml");
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, xml);
        }

        LayoutLibrary.Open(_folder);
    }
}
