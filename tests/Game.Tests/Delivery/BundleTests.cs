using System.IO.Compression;
using System.Text;
using Game.Services.Assets;
using Game.Services.Delivery;
using QvEngine.Storage;

namespace Game.Tests.Delivery;

public sealed class BundleTests : IDisposable
{
    private readonly FaultyHost _host = new();

    public BundleTests()
    {
        PlayerFiles.Use(null);
        _host.Files["/bundles/Android/rules"] = Pack("Rules/game.json", "new rules");
        _host.Files["/bundles/Android/maps"] = Pack("Maps/one.txt", "a board");
        Publish();
    }

    [Fact]
    public async Task A_bundle_that_cannot_be_had_is_reported_and_fetched_by_the_next_try_alone()
    {
        _host.Files["/bundles/Android/maps"][40] ^= 1;
        using var bundles = await Open();
        Assert.Equal(2, bundles.NeedDownloadCount);

        Assert.Equal(["maps"], await bundles.DownloadAssetBundles());
        Assert.Equal("new rules", Read(bundles, "rules", "game"));
        Assert.Null(bundles.LoadObject("maps", "one"));

        _host.Files["/bundles/Android/maps"][40] ^= 1;
        _host.Asked.Clear();
        Assert.Empty(await bundles.DownloadAssetBundles());
        Assert.Equal(["/bundles/Android/maps"], _host.Asked);
        Assert.Equal("a board", Read(bundles, "maps", "one"));
        Assert.Null(bundles.LoadObject("maps", "two"));
        Assert.Null(bundles.LoadObject("sounds", "one"));
    }

    [Fact]
    public async Task The_next_start_fetches_only_what_is_new_or_was_damaged_and_does_without_the_host()
    {
        using (var first = await Open()) await first.DownloadAssetBundles();
        string rules = PlayerFiles.PathOf("Patch/rules");
        byte[] damaged = await File.ReadAllBytesAsync(rules);
        damaged[^1] ^= 1;
        await File.WriteAllBytesAsync(rules, damaged);
        _host.Files["/bundles/Android/maps"] = Pack("Maps/one.txt", "another board");
        Publish();
        using (var second = await Open())
        {
            Assert.Equal(2, second.NeedDownloadCount);
            await second.DownloadAssetBundles();
        }

        _host.Dispose();
        using var third = new BundleManager(_host.Address + "/bundles", null);
        Assert.False(await third.DownloadAssetBundleListXML());
        Assert.Equal(0, third.NeedDownloadCount);
        Assert.Equal("another board", Read(third, "maps", "one"));
    }

    [Theory]
    [InlineData("<html>Sign in to the hotel's network")]
    [InlineData("<A><B Index='0' BundleName='../x' CRC='1' URL='Android' BundleSize='1' UpdateDate=''/></A>")]
    [InlineData("<A><B Index='0' BundleName='x' URL='Android' BundleSize='1' UpdateDate=''/></A>")]
    public async Task A_list_of_nonsense_is_a_failure_and_names_nothing(string list)
    {
        _host.Put("/bundles/Android/AssetBundleList.xml", list);
        using var bundles = new BundleManager(_host.Address + "/bundles", null);

        Assert.False(await bundles.DownloadAssetBundleListXML());
        Assert.Equal(0, bundles.NeedDownloadCount);
    }

    [Fact]
    public async Task A_number_that_cannot_be_read_spoils_its_own_bundle_alone()
    {
        string list = Encoding.UTF8.GetString(_host.Files["/bundles/Android/AssetBundleList.xml"]);
        _host.Put("/bundles/Android/AssetBundleList.xml", list.Replace("</A>", "<B Index='0' BundleName='winter-fair' CRC='?' URL='Android' BundleSize='-1' UpdateDate=''/></A>", StringComparison.Ordinal));
        using var bundles = await Open();

        Assert.Equal(["winter-fair"], await bundles.DownloadAssetBundles());
        Assert.Equal("new rules", Read(bundles, "rules", "game"));
    }

    [Fact]
    public async Task A_bundle_that_came_with_the_game_is_not_fetched()
    {
        string package = PlayerFiles.PathOf("package");
        Directory.CreateDirectory(package);
        await File.WriteAllBytesAsync(Path.Combine(package, "rules"), _host.Files["/bundles/Android/rules"]);
        await File.WriteAllBytesAsync(Path.Combine(package, "AssetBundleList.xml"), _host.Files["/bundles/Android/AssetBundleList.xml"]);
        _host.Files["/bundles/Android/maps"] = Pack("Maps/one.txt", "another board");
        Publish();

        using var bundles = new BundleManager(_host.Address + "/bundles", package);
        Assert.True(await bundles.DownloadAssetBundleListXML());
        Assert.Equal(1, bundles.NeedDownloadCount);
        Assert.Equal("new rules", Read(bundles, "rules", "game"));
    }

    [Fact]
    public async Task Whoever_leaves_a_scene_closes_its_bundles_and_the_next_one_opens_them_again()
    {
        using var bundles = await Open();
        await bundles.DownloadAssetBundles();
        ResourceManager.Bundles = bundles;
        Assert.Equal("new rules", Read(bundles, "rules", "game"));

        await ResourceManager.UnLoadSceneResource("IngameScene");
        using (new FileStream(PlayerFiles.PathOf("Patch/rules"), FileMode.Open, FileAccess.Read, FileShare.None)) { }
        Assert.Equal("new rules", Read(bundles, "rules", "game"));
    }

    public void Dispose()
    {
        ResourceManager.Bundles = null;
        _host.Dispose();
        PlayerFiles.Use(null);
    }

    private static string Read(BundleManager bundles, string bundle, string asset) => Encoding.UTF8.GetString(bundles.LoadObject(bundle, asset)!);

    private static byte[] Pack(string name, string text)
    {
        using var packed = new MemoryStream();
        using (var archive = new ZipArchive(packed, ZipArchiveMode.Create))
        using (var file = new StreamWriter(archive.CreateEntry(name, CompressionLevel.NoCompression).Open())) file.Write(text);
        return packed.ToArray();
    }

    private void Publish()
    {
        var entries = _host.Files.Where(static file => !file.Key.EndsWith(".xml", StringComparison.Ordinal)).Select(static file =>
            $"<B Index='0' BundleName='{Path.GetFileName(file.Key)}' CRC='{Crc32.Compute(file.Value)}' URL='Android' BundleSize='{file.Value.Length}' UpdateDate=''/>");
        _host.Put("/bundles/Android/AssetBundleList.xml", $"<?xml version='1.0'?><A>{string.Concat(entries)}</A>");
    }

    private async Task<BundleManager> Open()
    {
        var bundles = new BundleManager(_host.Address + "/bundles", null);
        Assert.True(await bundles.DownloadAssetBundleListXML());
        return bundles;
    }
}
