using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace QvEngine.Tests.Widgets;

public class GalleryTests : EngineTest
{
    [Fact]
    public void Every_gallery_page_can_be_read_and_drawn()
    {
        if (Directory.Exists($"{Repository.Root}/build/package")) Resources.Use($"{Repository.Root}/build/package");
        LayoutLibrary.Open($"{Repository.Root}/content/Layouts");
        Assert.Empty(LayoutLibrary.CheckAll());
        foreach (string file in Directory.EnumerateFiles($"{Repository.Root}/content/Layouts/Gallery", "*.xml"))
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

    private static List<ListView> Lists(GameObject page)
    {
        var lists = new List<ListView>();
        page.GetAllInChildren(lists);
        return lists;
    }
}
