using Game.Services.Assets;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using Showings;
using Showings.Practice;

namespace Game.Tests;

/// <summary>A player's files are damaged: the thing is missing, the log says which, and the game goes on.</summary>
public sealed class BrokenPackageTests : PackageTest
{
    private const string Pip = "Unit/attacker/u001_pip/sd/normal/u001_pip_sd_normal_SkeletonData";

    private readonly string _folder = Directory.CreateTempSubdirectory("broken").FullName;

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_folder, true);
    }

    [Theory]
    [InlineData("picture/town.pic", 0)]
    [InlineData("atlas/town.pic", 0)]
    [InlineData("atlas/town.txt", 40)]
    [InlineData($"skeleton/{Pip}.pic", 20)]
    [InlineData($"skeleton/{Pip}.txt.gz", 300)]
    [InlineData("sound/music/lantern.ogg", 20)]
    public void The_front_page_still_leads_to_the_puzzle(string file, int keptBytes)
    {
        Write(file, [.. File.ReadAllBytes($"{ContentPackage.Folder}/{file}").Take(keptBytes), .. "\n?? rubbish\n"u8]);
        Resources.Use(_folder, ContentPackage.Folder);
        Assert.True(Showing.TryOpen(null, out string problem), problem);
        Step(5);
        Snapshot.Take().Dispose();
        Snapshot.Take().Dispose();
        Assert.Single(Errors.Concat(Warnings), line => line.Contains(Path.GetFileName(file), StringComparison.Ordinal));

        Rehearsal.Begin([Cue.Parse("0 tap Play")!]);
        Step(12);
        Assert.NotNull(Scenes.Find<QvDummyScene>());
    }

    [Fact]
    public void A_broken_layout_is_missing_and_its_line_is_named()
    {
        Write("Page.xml", "<Group>\n<Image sprit=\"white\" />\n</Group>"u8.ToArray());
        LayoutLibrary.Open(_folder);
        Assert.Null(ResourceManager.Load<Layout>("Page"));
        Assert.Contains("Page.xml(2)", Assert.Single(Errors), StringComparison.Ordinal);
    }

    private void Write(string file, byte[] bytes)
    {
        string path = Path.Combine(_folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
    }
}
