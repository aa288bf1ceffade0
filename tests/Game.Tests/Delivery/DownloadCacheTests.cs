using System.Security.Cryptography;
using System.Text;
using Game.Services.Delivery;
using QvEngine.Storage;

namespace Game.Tests.Delivery;

public sealed class DownloadCacheTests : IDisposable
{
    private readonly FaultyHost _host = new();

    public DownloadCacheTests() => PlayerFiles.Use(null);

    [Fact]
    public async Task A_file_is_fetched_once_and_again_when_it_is_new_lost_or_damaged()
    {
        var cache = await Open("Summer");
        await Task.WhenAll(Fetch(cache), Fetch(cache));
        await Fetch(await Open("Summer"));
        Assert.Equal("Summer", await Fetch(cache));
        Assert.Equal(1, TakeFetches());
        Assert.False(cache.Has("event/bg/Summer.png", "other"));
        cache.Forget();
        await Fetch(cache);
        Assert.Equal(1, TakeFetches());

        string file = PlayerFiles.PathOf("Pictures/event/bg/Summer.png");
        await File.WriteAllTextAsync(file, "Sunmer");
        Assert.Equal("Summer", await Fetch(cache));
        File.Delete(file);
        Assert.Equal("Summer", await Fetch(cache));
        Assert.Equal("Winter", await Fetch(await Open("Winter")));
        Assert.Equal(3, TakeFetches());
    }

    [Fact]
    public async Task What_the_host_lists_otherwise_is_not_shown_and_what_it_does_not_list_is_kept()
    {
        var cache = await Open("Summer", listed: "Winter");
        await Assert.ThrowsAsync<InvalidDataException>(() => Fetch(cache));
        TakeFetches();

        var unlisted = new DownloadCache("Pictures", "Pictures", 1000);
        foreach (string text in (string[])["[nonsense", """{ "ResultCode": 4 }"""])
        {
            _host.Put("/list", text);
            await unlisted.ReadList(_host.Address + "/list");
        }

        Assert.Equal("Summer", await Fetch(unlisted));
        Assert.Equal("Summer", await Fetch(unlisted));
        Assert.Equal(1, TakeFetches());
    }

    [Fact]
    public async Task Films_whose_addresses_differ_only_in_capitals_are_one_file()
    {
        _host.Put("/Video/ko/Intro.webm", "film");
        var films = new DownloadCache("Films", "Films", 1000, ignoresCase: true);
        string path = await films.Get(_host.Address + "/Video/ko/Intro.webm");
        Assert.Equal((path, 1), (await films.Get(_host.Address + "/video/KO/intro.webm"), TakeFetches()));
    }

    [Theory]
    [InlineData("http://host/event/bg/Summer.png", "event/bg/Summer.png")]
    [InlineData("http://host/a/event/../Summer.png", null)]
    [InlineData("http://host/a/event/..", null)]
    [InlineData(@"http://host/event/bg/..\Summer.png", null)]
    [InlineData("Summer.png", null)]
    public void The_last_parts_of_an_address_are_its_file_unless_they_lead_elsewhere(string url, string? key)
    {
        if (key != null) Assert.Equal(key, DownloadCache.KeyOf(url));
        else Assert.Throws<InvalidDataException>(() => DownloadCache.KeyOf(url));
    }

    public void Dispose()
    {
        _host.Dispose();
        PlayerFiles.Use(null);
    }

    private async Task<DownloadCache> Open(string picture, string? listed = null)
    {
        _host.Put("/event/bg/Summer.png", picture);
        string checksum = Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(listed ?? picture)));
        _host.Put("/list", $$"""{"Keys":["event/bg/Summer.png"],"Values":["{{checksum}}"]}""");
        var cache = new DownloadCache("Pictures", "Pictures", 1000);
        await cache.ReadList(_host.Address + "/list");
        return cache;
    }

    private async Task<string> Fetch(DownloadCache cache) => await File.ReadAllTextAsync(await cache.Get(_host.Address + "/event/bg/Summer.png"));

    private int TakeFetches()
    {
        int count = _host.Asked.Count(static path => path != "/list");
        _host.Asked.Clear();
        return count;
    }
}
