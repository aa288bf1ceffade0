using Game.MetaTable;
using Game.Services.Delivery;
using QvMetaTable.Custom;

namespace Game.Tests.MetaTable;

public sealed class MetaTableManagerTest : IMetaTableHost, IDisposable
{
    private readonly ContentHost _contentHost = new();
    private readonly List<string> _messages = [];
    private readonly MetaTableManager _manager;

    public MetaTableManagerTest()
    {
        _manager = new MetaTableManager(this, new HttpClient(_contentHost));
        Directory.CreateDirectory(Path.Combine(PackageFolder, "Tables", "BuiltIn"));
    }

    public string PackageFolder { get; } = Directory.CreateTempSubdirectory().FullName;

    public bool IsLocalMetaTable { get; private set; }

    public string? ArchiveUrl { get; private set; } = ContentHost.FolderUrl;

    public int CountryCode => 82;

    /// <summary>Nothing is bought while tables load.</summary>
    IPackageStore IMetaTableHost.Store => null!;

    [Fact]
    public async Task A_new_version_takes_the_place_of_the_old_one_when_it_is_complete()
    {
        _contentHost.Archive = TableArchive.Build();
        await _manager.LoadAsync(1);
        var old = _manager.MetaTableService;
        _contentHost.Archive = TableArchive.Build(("campaign_data.csv", ""), ("new/campaign_data.csv", "Id\n2"));
        await _manager.LoadAsync(1);

        Assert.Equal((1, 2), (old.CampaignRepository.GetValues().Single().Id, _manager.CampaignRepository.GetValues().Single().Id));
        Assert.Same(_manager.MetaTableService.QuestDataRepository, _manager.QuestRepository);
        Assert.Empty(_messages);

        _contentHost.Archive = TableArchive.Build(("tower_data.csv", ""));
        await Assert.ThrowsAnyAsync<Exception>(() => _manager.LoadAsync(1));
        Assert.Equal(2, _manager.CampaignRepository.GetValues().Single().Id);
    }

    public static TheoryData<string, byte[]?> BadArchives => new()
    {
        { "404", null },
        { "The archive is damaged", [1, 2, 3] },
        { "two files of the name hero_data.csv", TableArchive.Build(("a/hero_data.csv", "Id\n1")) },
        { "outside its folder: ../../x.csv", TableArchive.Build(("../../x.csv", "Id\n1")) },
        { "would unpack to 2048 MB", TableArchive.Inflate(TableArchive.Build()) },
        { "has no hero_data.csv", TableArchive.Build(("hero_data.csv", "")) },
        { "hero_data.csv in the archive is damaged", TableArchive.Damage(TableArchive.Build(("hero_data.csv", "Key\n4711")), "4711") },
        { "hero_data.csv row 2, column 1 (Key)", TableArchive.Build(("hero_data.csv", "Key\n9999999999")) },
        { "story_system_data.csv row 2, column 1 (Id)", TableArchive.Build(("story_system_data.csv", "Id\n9999999999")) },
    };

    [Theory]
    [MemberData(nameof(BadArchives))]
    public async Task A_failed_load_offers_a_restart(string reason, byte[]? archive)
    {
        await File.WriteAllTextAsync(
            Path.Combine(PackageFolder, "Tables", "BuiltIn", "system_string_data.csv"), "Id,Kor\nSys_Msg_Game_data_Load,No tables");
        await _manager.OnInitializeAsync();
        _contentHost.Archive = archive;
        Exception error = await Assert.ThrowsAnyAsync<Exception>(() => _manager.LoadAsync(1));
        Assert.Contains(reason, error.Message);
        Assert.Equal("Error : (No tables)", Assert.Single(_messages));

        // The next try begins afresh.
        _contentHost.Archive = TableArchive.Build();
        await _manager.LoadAsync(1);
        Assert.Single(_manager.StorySystemRepository.GetValues());
    }

    [Fact]
    public async Task Tables_of_the_package_need_no_content_host()
    {
        IsLocalMetaTable = true;
        ArchiveUrl = null;
        System.IO.Compression.ZipFile.ExtractToDirectory(new MemoryStream(TableArchive.Build()), Path.Combine(PackageFolder, "Tables"));

        await _manager.LoadAsync(1);

        Assert.Single(_manager.CampaignRepository.GetValues());
    }

    [Fact]
    public async Task A_silent_connection_ends()
    {
        var http = new HttpClient(new SilentHost());

        await Assert.ThrowsAsync<TimeoutException>(
            () => Downloads.GetBytes(http, ContentHost.FolderUrl, 1, TimeSpan.FromMilliseconds(20)));
    }

    void IMetaTableHost.OfferRestart(string message) => _messages.Add(message);

    public void Dispose() => Directory.Delete(PackageFolder, recursive: true);

    private sealed class SilentHost : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            await Task.Delay(Timeout.Infinite, cancellationToken);
            return new HttpResponseMessage();
        }
    }
}
