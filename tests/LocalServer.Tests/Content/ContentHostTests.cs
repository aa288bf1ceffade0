using System.IO.Compression;
using System.Net;
using System.Security.Cryptography;
using System.Text.Json;
using ContentBuilder;
using ContentBuilder.Posters;
using ContentBuilder.Steps;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.Notice;
using QvEngine.Drawing;
using QvMetaTable;
using QvMetaTable.Base.MetaProviders;
using QvSdk;

namespace LocalServer.Tests.Content;

/// <summary>The real client reads what the builder has put on the content host.</summary>
public sealed class ContentHostTests : IAsyncLifetime
{
    private const string Wordless = "event_side_kites", Lettered = "ingame_result_lose";

    private static readonly Lazy<string> Package = new(BuildPackage);

    private TestServer _server = null!;
    private QvClient _client = null!;
    private JsonElement _config;

    public static TheoryData<Region.Language> Languages => [.. Enum.GetValues<Region.Language>()];

    private string Storage => _config.GetProperty("ServerInfoList")[0].GetProperty("Storage").GetString()!;

    public async Task InitializeAsync()
    {
        _server = await TestServer.Start(package: Package.Value);
        var starting = new QvClient("", "", _server.Server.Address, null, LogLevel.ERROR);
        _config = await starting.Impl.CallStaticResourceAsync<JsonElement>(HttpRequest.Create(StaticFiles.AppConfig, "GET"));
        _client = new QvClient("", "", Storage, null, LogLevel.ERROR);
    }

    public async Task DisposeAsync() => await _server.DisposeAsync();

    [Fact]
    public async Task The_configuration_leads_to_this_server_and_to_all_its_tables()
    {
        Assert.Equal(_server.Server.Address, _config.GetProperty("ServerInfoList")[0].GetProperty("Domain").GetString());
        using var throughATunnel = new HttpRequestMessage(HttpMethod.Get, _server.Server.Address + StaticFiles.AppConfig) { Headers = { Host = "localhost:9000" } };
        using HttpResponseMessage answer = await _server.Http.SendAsync(throughATunnel);
        Assert.Contains("\"http://localhost:9000\"", await answer.Content.ReadAsStringAsync(), StringComparison.Ordinal);
        Assert.Empty((await _client.Maintenance.GetMaintenanceExtraAsync()).RelatedUrl!);

        string folder = Path.Combine(Path.GetDirectoryName(_server.DatabaseFile)!, "tables");
        string address = $"{Storage}{_config.GetProperty("MetaTablesInfoList")[0].GetProperty("URL").GetString()}/csv.zip";
        ZipFile.ExtractToDirectory(await _server.Http.GetStreamAsync(address), folder);
        var files = new LocalMetaFileProvider(folder);
        var tables = new MetaTableService(files);
        await Task.WhenAll(tables.LoadAsync(0), new ClientMetaTableService(files).LoadAsync(0));

        Assert.Equal(_server.Tables.CampaignRepository.GetValues().Select(row => row.Id), tables.CampaignRepository.GetValues().Select(row => row.Id));
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public async Task Every_language_has_its_news_and_all_their_pictures(Region.Language language)
    {
        List<Notice> plain = (await _client.Notice.GetNoticeAsync(language)).Notice!;
        TypeNoticeResponse board = await _client.Notice.GetTypeNoticeAsync(language);
        List<Banner> banners = (await _client.Banner.GetBannerAsync(language)).Banner!;

        Assert.Equal([NoticeType.Event], board.Event!.Select(notice => notice.Type).Distinct());
        Assert.Equal([NoticeType.System], board.System!.Select(notice => notice.Type).Distinct());
        TypeNotice[] notices = [.. board.Event!, .. board.System!];
        Assert.Equal(notices.Select(notice => notice.Id).Order(), plain.Select(notice => notice.Id));
        Assert.All(notices, notice => Assert.True(notice.Language == language && notice.Contents!.Count > 0 && !notice.TitleText!.Contains('|')));
        Assert.Equal(Enum.GetValues<BannerType>(), banners.Select(banner => banner.BannerType).Distinct().Order());
        Assert.Distinct(banners.Select(banner => banner.Id));

        long inManyYears = TestServer.UsualStart.AddYears(50).ToUnixTimeMilliseconds();
        Assert.All(notices, notice => Assert.InRange(inManyYears, notice.StartAt, notice.EndAt));
        Assert.All(banners, banner => Assert.InRange(inManyYears, banner.StartAt, banner.EndAt));
        foreach (string? address in banners.Select(banner => banner.BannerImageUrl).Concat(notices.Select(notice => notice.TitleImageUrl)))
            await FetchPicture(address!);
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public async Task The_notice_on_draws_tells_the_rates_of_the_tables(Region.Language language)
    {
        const int Draws = 4, RegularGroup = 1, LegendGroup = 1;
        string text = (await _client.Notice.GetNoticeAsync(language)).Notice!.Single(notice => notice.Id == Draws).NoticeMessage!;

        var grades = _server.Tables.HeroGachaGroupRepository.GetListByGroupId(RegularGroup)!.OrderByDescending(row => row.GachaGroupGrade);
        var legend = _server.Tables.LegendGachaGroupRepository.GetValues().Where(row => row.GachaGroupId == LegendGroup).ToList();
        double[] percents = [.. grades.Select(row => row.Rate / 100.0), 100.0 * legend.Single(row => row.IsLegend).Rate / legend.Sum(row => row.Rate)];
        Assert.Matches("(?s)" + string.Join(".*", percents.Select(percent => FormattableString.Invariant($"(?<![0-9]){percent}%"))), text);
    }

    [Theory]
    [InlineData("EventInfo", "event", Wordless, false)]
    [InlineData("StoryInfo", "story", Lettered, true)]
    public async Task A_picture_is_served_and_listed_in_every_language(string entry, string family, string name, bool hasWords)
    {
        string folder = Storage + _config.GetProperty(entry).GetProperty("URL").GetString();
        string[] languages = [.. Enum.GetNames<Region.Language>().Select(static language => language.ToLowerInvariant()).Order()];

        byte[][] pictures = await Task.WhenAll(languages.Select(language => FetchPicture($"{folder}/{language}/{name}.png")));
        using var versions = JsonDocument.Parse(await _server.Http.GetStringAsync($"{folder}/{family}_md5list.txt"));

        Assert.Equal(hasWords ? languages.Length : 1, pictures.Select(Convert.ToBase64String).Distinct().Count());
        Assert.Equal(languages.Select(language => $"{family}/{language}/{name}.png"), versions.RootElement.GetProperty("Keys").EnumerateArray().Select(key => key.GetString()).Order());
        string[] checksums = [.. versions.RootElement.GetProperty("Values").EnumerateArray().Select(value => value.GetString()!)];
        Assert.Equal(pictures.Select(picture => Convert.ToHexStringLower(MD5.HashData(picture))).Order(), checksums.Order());
    }

    [Theory]
    [InlineData("bytes=100-", HttpStatusCode.PartialContent, 100)]
    [InlineData("bytes=0-", HttpStatusCode.PartialContent, 0)]
    [InlineData("bytes=5-9", HttpStatusCode.OK, 0)]
    [InlineData("bytes=99999999-", HttpStatusCode.RequestedRangeNotSatisfiable, null)]
    public async Task A_download_that_broke_off_can_go_on(string range, HttpStatusCode status, int? start)
    {
        string address = Storage + "/csv.zip";
        byte[] whole = await _server.Http.GetByteArrayAsync(address);
        using var request = new HttpRequestMessage(HttpMethod.Get, address);
        request.Headers.TryAddWithoutValidation("Range", range);

        using HttpResponseMessage response = await _server.Http.SendAsync(request);

        Assert.Equal(status, response.StatusCode);
        Assert.Equal(start is { } from ? whole[from..] : [], await response.Content.ReadAsByteArrayAsync());
    }

    /// <summary>"stamps.txt" lies in the package, just outside the host's folder.</summary>
    [Theory]
    [InlineData("/../stamps.txt")]
    [InlineData("/%2e%2e/stamps.txt")]
    [InlineData("/event/..%2f..%2fstamps.txt")]
    [InlineData("/..%5cstamps.txt")]
    [InlineData("/event/en/../../../stamps.txt")]
    [InlineData("/{package}/stamps.txt")]
    [InlineData("/csv.zip%00")]
    [InlineData("/event")]
    [InlineData("/event/en/nothing.png")]
    public async Task No_path_leads_out_of_the_hosts_folder(string path)
    {
        Assert.True(File.Exists(Path.Combine(Package.Value, "stamps.txt")));
        var asWritten = new UriCreationOptions { DangerousDisablePathAndQueryCanonicalization = true };
        string place = string.Join('/', Package.Value.Split(Path.DirectorySeparatorChar).Select(Uri.EscapeDataString));

        using HttpResponseMessage response = await _server.Http.GetAsync(new Uri(Storage + path.Replace("{package}", place, StringComparison.Ordinal), asWritten));

        Assert.True(response.StatusCode is HttpStatusCode.NotFound or HttpStatusCode.BadRequest, response.StatusCode.ToString());
    }

    private static string BuildPackage()
    {
        string root = Repository.FindRoot(), package = Path.Combine(root, "build", "host");
        Assert.Empty(new Builder(Path.Combine(root, "content"), package, [new NewsStep(), new TwoDownloads(), new TableStep(), new CopyStep()]).Run().Errors);
        return package;
    }

    private async Task<byte[]> FetchPicture(string address)
    {
        Assert.StartsWith(_server.Server.Address + "/", address, StringComparison.Ordinal);
        byte[] picture = await _server.Http.GetByteArrayAsync(address);
        Assert.Equal("WEBP"u8, picture.AsSpan(8, 4));
        Assert.Equal(2, PictureDensity.Of(picture));
        return picture;
    }

    /// <summary>Painting all of them would take too long for a test.</summary>
    private sealed class TwoDownloads : IStep
    {
        public IEnumerable<Job> Plan(ContentFolder content) => DownloadBook.All.Where(download => download.Picture.Name is Wordless or Lettered).Select(DownloadStep.JobOf);
    }
}
