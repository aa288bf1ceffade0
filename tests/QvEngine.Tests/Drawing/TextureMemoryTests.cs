using QvEngine.Drawing;
using QvValues;
using SkiaSharp;

namespace QvEngine.Tests.Drawing;

public sealed class TextureMemoryTests : EngineTest
{
    private readonly FrameRenderer _renderer = new();
    private readonly long _usualBudget = TextureMemory.Budget;

    public TextureMemoryTests() => TextureMemory.Reset();

    public override void Dispose()
    {
        (TextureMemory.Budget, TextureMemory.IsOnCard) = (_usualBudget, false);
        TextureMemory.Reset();
        _renderer.Dispose();
        base.Dispose();
    }

    [Fact]
    public void The_oldest_pictures_leave_above_the_budget_and_come_back_by_themselves()
    {
        TextureMemory.Budget = 2 * 64 * 64 * 4;
        var screens = Enumerable.Range(0, 6).Select(static i => Show(Download(i))).ToArray();
        foreach (var screen in screens)
        {
            foreach (var other in screens) other.GameObject.SetActive(other == screen);
            Draw(30);
        }

        // Three have not been seen for two seconds. The others may only be hidden for a moment, and stay even above the budget.
        Draw(60);
        Assert.All(screens[..3], static screen => Assert.Equal(0, screen.Texture!.Bytes));
        Assert.All(screens[3..], static screen => Assert.NotEqual(0, screen.Texture!.Bytes));
        screens[0].GameObject.SetActive(true);
        screens[^1].GameObject.SetActive(false);
        using var picture = Snapshot.Take();
        Assert.Equal(new SKColor(10, 0, 0), picture.GetPixel(360, 640));
    }

    [Fact]
    public void What_is_unused_is_released_but_not_what_was_read_ahead_or_made_by_the_program()
    {
        var seen = Show(Download(1));
        var left = Show(Download(2));
        using var bitmap = new SKBitmap(8, 8);
        var made = Show(new Texture("made", SKImage.FromBitmap(bitmap)));
        Draw(1);
        left.GameObject.SetActive(false);
        made.GameObject.SetActive(false);
        Draw(2);
        TextureMemory.ReleaseUnused();
        Assert.Equal(0, left.Texture!.Bytes);
        Assert.All([seen, made], static screen => Assert.NotEqual(0, screen.Texture!.Bytes));
        long used = TextureMemory.Used;
        _ = left.Texture!.LoadAsync();
        TextureMemory.ReleaseUnused();
        Assert.True(TextureMemory.Used > used);
    }

    [Fact]
    public void A_download_that_nobody_has_seen_makes_room_before_one_that_was_seen()
    {
        TextureMemory.Budget = 2 * 64 * 64 * 4;
        var left = Show(Download(1));
        Draw(1);
        left.GameObject.SetActive(false);
        Draw(121);
        var unseen = Download(2);
        Show(Download(3));
        Draw(30);
        Assert.Equal(0, unseen.Bytes);
        Assert.NotEqual(0, left.Texture!.Bytes);
    }

    [Fact]
    public void A_released_picture_gives_its_memory_back_at_once()
    {
        bool isFree = false;
        using var bitmap = new SKBitmap(64, 64);
        var screen = Show(new Texture("made", SKImage.FromPixels(bitmap.PeekPixels(), (_, _) => isFree = true, null)));
        screen.Effect = GreyEffect.Full;
        using (Snapshot.Take()) { }
        screen.Texture!.Release();
        Assert.True(isFree);
    }

    [Fact]
    public void A_card_has_half_of_a_picture_until_it_is_drawn_finer()
    {
        using var bitmap = new SKBitmap(64, 64);
        using var colors = bitmap.Encode(SKEncodedImageFormat.Jpeg, 90);
        string file = Path.GetTempFileName();
        File.WriteAllBytes(file, [.. PackedPicture.Head(64, 64, [(colors.ToArray(), [])]), .. colors.Span]);
        TextureMemory.IsOnCard = true;
        var texture = new Texture("painted", file);
        texture.Load(isFine: false);
        Assert.Equal(32 * 32 * 4, texture.Bytes);
        Assert.True(SpinWait.SpinUntil(() => texture.Load() && texture.Bytes == 64 * 64 * 4, Patience.Long));
        File.Delete(file);
    }

    [Fact]
    public void Only_a_picture_that_changed_is_painted()
    {
        var film = Show(Download(1));
        var text = new GameObject("text").Add<Text>();
        text.Value = "<mspace=20>11";
        var tint = new TintEffect();
        film.Effect = tint;
        Draw(3);
        Assert.False(_renderer.Collect(720, 1280));
        foreach (var change in (Action[])
        [
            () => text.Value = "<mspace=20>17",
            () => film.Texture!.Replace(SKImage.Create(new SKImageInfo(64, 64))),
            () => tint.Dark = Color.White,
            () => film.Transform.AnchoredPosition = new(0, 1),
        ])
        {
            change();
            Assert.True(_renderer.Collect(720, 1280));
            Draw(2);
            Assert.False(_renderer.Collect(720, 1280));
        }

        Assert.True(_renderer.Collect(721, 1280));
    }

    private static RawImage Show(Texture texture)
    {
        var screen = new GameObject("screen").Add<RawImage>();
        (screen.Texture, screen.Transform.Size) = (texture, new(64, 64));
        return screen;
    }

    private static Texture Download(int number)
    {
        using var bitmap = new SKBitmap(64, 64);
        bitmap.Erase(new SKColor((byte)(10 * (number + 1)), 0, 0));
        using var file = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        return Texture.FromBytes($"download {number}", file.AsSpan())!;
    }

    private void Draw(int frames)
    {
        for (int i = 0; i < frames; i++) _renderer.Collect(720, 1280);
    }
}
