using Game.Showings;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Tests;

public sealed class GalleryTests : PackageTest
{
    [Fact]
    public void Every_gallery_page_can_be_read_and_drawn()
    {
        foreach (string file in Directory.EnumerateFiles($"{Showing.PackageFolder}/Layouts/Gallery", "*.xml"))
        {
            string name = Path.GetFileNameWithoutExtension(file);
            var page = LayoutLibrary.Load($"Gallery/{name}").Create();
            foreach (var list in Lists(page))
            {
                list.Init<Button>(1000, static (row, index) => row.Text = $"Gift {index + 1}");
                list.Refill();
            }

            Step(3);
            if (Environment.GetEnvironmentVariable("QV_PICTURES") is { } folder) Snapshot.Save($"{folder}/{name}.png");
            page.DestroyNow();
        }

        Assert.Empty(Errors);
    }

    /// <summary>A clip that names a part which is not there says so only when it plays.</summary>
    [Theory]
    [InlineData("Effects", 2)]
    [InlineData("Specials", 16)]
    [InlineData("Skills", 5)]
    public void Every_effect_plays_to_its_end_without_a_complaint(string page, int seconds)
    {
        LayoutLibrary.Load($"Gallery/{page}").Create();
        Step(seconds * 60);
        Assert.Empty(Errors.Concat(Warnings));
    }

    private static List<ListView> Lists(GameObject page)
    {
        var lists = new List<ListView>();
        page.GetAllInChildren(lists);
        return lists;
    }
}
