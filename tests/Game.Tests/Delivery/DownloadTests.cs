using Game.Services.Assets;
using Game.Services.Delivery;
using QvEngine.Storage;

namespace Game.Tests.Delivery;

public sealed class DownloadTests : IDisposable
{
    private readonly FaultyHost _host = new();
    private readonly byte[] _data = new byte[5000];

    public DownloadTests()
    {
        PlayerFiles.Use(null);
        new Random(1).NextBytes(_data);
        _host.Files["/file"] = _data;
    }

    private static string Target => PlayerFiles.PathOf("Patch/file");

    [Theory]
    [InlineData(true, false, new[] { "/file", "/file 1000", "/file 2000" })]
    [InlineData(true, true, new[] { "/file", "/file 1000", "/file 2000" })]
    [InlineData(false, false, new[] { "/file", "/file 1000", "/file 1000" })]
    public async Task A_download_that_breaks_off_goes_on_or_begins_again(bool knowsRanges, bool fallsSilent, string[] asked)
    {
        (_host.Breaks, _host.KnowsRanges, _host.FallsSilent) = (2, knowsRanges, fallsSilent);

        await Downloads.GetFile(Wanted());

        Assert.Equal(_data, await File.ReadAllBytesAsync(Target));
        Assert.Equal(asked, _host.Asked);
    }

    [Fact]
    public async Task What_arrived_before_the_game_was_closed_is_kept_but_not_what_belongs_to_an_older_version()
    {
        (_host.Breaks, _host.FallsSilent) = (1, true);
        using var closing = new CancellationTokenSource();
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => Downloads.GetFile(Wanted(), arrived => closing.Cancel(), closing.Token));
        Assert.False(File.Exists(Target));

        await Downloads.GetFile(Wanted());
        Assert.Equal(["/file", "/file 1000"], _host.Asked);

        (_host.Breaks, _host.FallsSilent) = (3, false);
        await Assert.ThrowsAnyAsync<Exception>(() => Downloads.GetFile(Wanted("old")));
        _host.Asked.Clear();
        await Downloads.GetFile(Wanted("new"));
        Assert.Equal(["/file"], _host.Asked);
        Assert.Equal([Target], Directory.GetFiles(Path.GetDirectoryName(Target)!));
    }

    [Fact]
    public async Task A_film_that_is_missing_is_none_and_one_that_comes_too_late_is_cancelled()
    {
        Assert.Equal(_data, await UINetwork.GetVideoAsync($"{_host.Address}/file", 20));
        Assert.Null(await UINetwork.GetVideoAsync($"{_host.Address}/other", 20));
        (_host.Breaks, _host.FallsSilent) = (1, true);
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => UINetwork.GetVideoAsync($"{_host.Address}/file", 0.1f));
    }

    [Theory]
    [InlineData("banner.png")]
    [InlineData("http://")]
    [InlineData("ftp://127.0.0.1/banner.png")]
    public async Task A_picture_whose_address_is_none_cannot_be_had(string address) => Assert.Null(await UINetwork.GetSpriteAsync(address));

    [Fact]
    public async Task What_does_not_match_its_checksum_never_takes_the_place_of_a_good_file()
    {
        await Downloads.GetFile(Wanted());
        _host.Files["/file"] = new byte[5000];
        await Assert.ThrowsAsync<InvalidDataException>(() => Downloads.GetFile(Wanted()));
        _host.Files["/file"] = new byte[9000];
        await Assert.ThrowsAsync<InvalidDataException>(() => Downloads.GetFile(Wanted()));

        Assert.Equal(_data, await File.ReadAllBytesAsync(Target));
        Assert.Equal([Target], Directory.GetFiles(Path.GetDirectoryName(Target)!));
    }

    [Fact]
    public async Task A_host_that_says_nothing_or_is_gone_is_a_failure()
    {
        (_host.Breaks, _host.FallsSilent) = (1, true);
        await Assert.ThrowsAsync<TimeoutException>(() => Downloads.GetText(_host.Address + "/file"));
        await Assert.ThrowsAsync<HttpRequestException>(() => Downloads.GetText(_host.Address + "/nothing"));
        _host.Dispose();
        await Assert.ThrowsAsync<HttpRequestException>(() => Downloads.GetText(_host.Address + "/file"));
    }

    public void Dispose()
    {
        _host.Dispose();
        PlayerFiles.Use(null);
    }

    private WantedFile Wanted(string version = "1") =>
        new(_host.Address + "/file", Target, version, _data.Length, path => File.ReadAllBytes(path).AsSpan().SequenceEqual(_data));
}
