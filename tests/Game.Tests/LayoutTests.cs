using Game.Shell;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Tests;

public class LayoutTests
{
    /// <summary>Sprites are checked too once the content is built, as ./test does.</summary>
    [Fact]
    public void Every_layout_fits_its_classes_and_finds_its_sprites()
    {
        LayoutLibrary.Register(typeof(ContentPackage).Assembly);
        if (Directory.Exists(ContentPackage.Folder)) Resources.Use(ContentPackage.Folder);
        LayoutLibrary.Open(Path.Combine(Checkout.Root, "content", "Layouts"));
        Assert.NotEmpty(LayoutLibrary.Paths);
        string[] faults = [.. LayoutLibrary.CheckAll().Select(static fault => fault.Message)];
        Assert.True(faults.Length == 0, string.Join('\n', faults));
    }
}
