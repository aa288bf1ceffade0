using QvEngine.Drawing;
using SkiaSharp;

namespace QvEngine.Tests.Drawing;

public sealed class ResourceTests : PictureTest, IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("resources").FullName;

    public ResourceTests()
    {
        Directory.CreateDirectory($"{_folder}/atlas");
        Directory.CreateDirectory($"{_folder}/picture/Story");
        using var bitmap = new SKBitmap(32, 32);
        bitmap.Erase(SKColors.Lime);
        using (var file = File.Create($"{_folder}/atlas/toys_1.png")) bitmap.Encode(file, SKEncodedImageFormat.Png, 90);
        using (var file = File.Create($"{_folder}/picture/Story/Wood.png")) bitmap.Encode(file, SKEncodedImageFormat.Png, 90);
        File.WriteAllText($"{_folder}/atlas/toys.txt", "atlas 1 2\n"
            + "Ball\t1\t4\t4\t16\t16\t32\t32\t16\t0\t0\t0\t0\t0\t0.5\t0.5\n"
            + "Lost\t0\t4\t4\t16\t16\t32\t32\t8\t8\t0\t0\t0\t0\t0.5\t0.5\n");
        File.WriteAllText($"{_folder}/atlas/broken.txt", "something else");
        Resources.Use(_folder);
    }

    void IDisposable.Dispose()
    {
        Resources.Use();
        Directory.Delete(_folder, true);
        Dispose();
    }

    [Fact]
    public async Task Sprites_are_found_by_name_and_come_back_after_a_release()
    {
        var image = Add("image", 0, 0, 100, 100);
        image.Sprite = Sprites.Find("ball", "toys");
        image.SetNativeSize();
        Assert.Equal(new(16, 16), image.Transform.Size);
        await Sprites.Atlas("TOYS")!.LoadAsync();

        // Only the right upper quarter is painted.
        Assert.Equal("4A2A5E 00FF00 4A2A5E", Look((-4, 4), (4, 4), (4, -4)));

        // An update takes the file away while the game is open.
        File.Delete($"{_folder}/atlas/toys_1.png");
        Sprites.Atlas("toys")!.Release();
        Assert.Equal("00FF00", Look((4, 4)));
        Assert.Equal(new(16, 16), Sprites.Find("story\\wood")!.Size);
    }

    [Fact]
    public void What_is_missing_draws_nothing_and_is_reported_once()
    {
        Assert.Same(Sprite.White, Sprites.Find("white"));
        Assert.Single(Errors);

        Add("image", 0, 0, 100, 100).Sprite = Sprites.Find("lost");
        Assert.Equal("4A2A5E 4A2A5E", Look((0, 0), (0, 0)));
        for (int i = 0; i < 3; i++)
        {
            Assert.Null(Sprites.Find("nothing"));
            Assert.Null(Sprites.Find(""));
            Assert.Null(Resources.ReadText("no/such.txt"));
        }

        Assert.Equal(4, Warnings.Count);
    }
}
