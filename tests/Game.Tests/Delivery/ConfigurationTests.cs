using Game.Services.Delivery;
using Game.Shell;
using QvMetaTable.Defines;

namespace Game.Tests.Delivery;

/// <summary>The game's own configuration with one thing changed at a time.</summary>
public sealed class ConfigurationTests : PackageTest
{
    private static readonly string Document = File.ReadAllText(Path.Combine(ContentPackage.Folder, "Host/appconfig/appconfig.json")).Replace("{host}", "host:80", StringComparison.Ordinal);

    private readonly CDNConfig _config = new QvEngine.GameObject("Configuration").Add<CDNConfig>();

    [Fact]
    public void The_configuration_names_every_place_and_opens_all_languages()
    {
        _config.Read(Document);

        Assert.Equal("http://host", _config.GetMetaTableInfo()!.URL);
        Assert.Equal("http://host/bundles", _config.GetAssetBundleInfo()!.URL);
        Assert.Equal("http://host/event/", _config.GetEventUrl());
        Assert.Equal(("home", "ws://host:80/push"), (_config.GetServerName(), _config.GetServerInfo()!.Chat));
        Assert.All(Enum.GetValues<LocalizeType>(), language => Assert.True(_config.ExistRegionInfo(language)));
        Assert.True(_config.BuildInfo is { EnablePlay: true, WeakEnablePlay: false });
        Assert.True(_config.AdMob && _config.IAP && !_config.IsDevServer && _config.CheckSameConnectedServer("HOME"));
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("1.9.0", "1.9.0", "1.9.0", true, false)]
    [InlineData("1.10.0", "1.9.0", "1.9.9", true, false)]
    [InlineData("1.2.3", "1.2.0", "1.2.5", true, true)]
    [InlineData("1.2.3", "1.2.4", "1.2.4", false, true)]
    [InlineData("1.9.9", "1.10.0", "1.0.0", false, false)]
    public void Versions_are_compared_number_by_number(string own, string version, string minVersion, bool mayPlay, bool isOffered)
    {
        var build = new BuildInfo();
        build.SettingVersionCheck(own, version, minVersion);
        Assert.Equal((mayPlay, isOffered), (build.EnablePlay, build.WeakEnablePlay));

        build.SettingVersionCheck(own, "0.0.0", "0.0.0");
        Assert.Equal((mayPlay, isOffered), (build.EnablePlay, build.WeakEnablePlay));
    }

    [Fact]
    public void What_a_tool_says_of_a_build_is_what_the_build_says()
    {
        string package = Directory.CreateTempSubdirectory().FullName;
        QvEngine.Resources.Use(package);
        var (tool, build) = (new QvEngine.GameObject("Tool").Add<BuildConfig>(), new QvEngine.GameObject("Build").Add<BuildConfig>());
        tool.Clear();
        tool.SetInfoType(InfoType.Version, "1.2.3");
        tool.SetInfoType(InfoType.Version, "9");
        tool.SetInfoType(InfoType.OneStore, "0");
        tool.Write();
        QvEngine.Resources.Use(package);
        build.OnInitialize();
        Assert.Equal(("1.2.3", "", false, true), (build.GetInfoType(InfoType.Version), build.GetInfoType(InfoType.CDNUrl), build.IsOneStore, build.IsHuawei));
        Assert.Equal(["BuildConfig already added infoType :Version"], Errors);
        Directory.Delete(package, recursive: true);
    }

    [Theory]
    [InlineData("{", "<html>")]
    [InlineData("\"Server\": \"home\"", "\"Server\": \"away\"")]
    [InlineData("\"Store\": \"GooglePlay\"", "\"Store\": null")]
    [InlineData("\"Version\": \"1.0.0\"", "\"Version\": \"1\"")]
    [InlineData("\"Storage\": \"http://host:80\"", "\"Storage\": \"file:///etc\"")]
    [InlineData("\"Storage\": \"http://host:80\"", "\"Storage\": \"host\"")]
    public void A_document_that_cannot_be_used_is_refused_and_leaves_the_last_one(string text, string changed)
    {
        _config.Read(Document);
        Assert.Contains(text, Document, StringComparison.Ordinal);

        Assert.ThrowsAny<Exception>(() => _config.Read(Document.Replace(text, changed, StringComparison.Ordinal)));

        Assert.StartsWith("AppConfig Parse Error : ", Errors[^1], StringComparison.Ordinal);
        Assert.Equal("http://host/bundles", _config.GetAssetBundleInfo()!.URL);
    }

    [Fact]
    public void A_build_that_was_taken_off_the_list_still_hears_that_it_must_be_updated()
    {
        _config.Read(Document.Replace("\"Version\": \"1.0.0\"", "\"Version\": \"1.1.0\"", StringComparison.Ordinal));

        Assert.False(_config.BuildInfo.EnablePlay);
        Assert.NotNull(_config.GetAppInfo());
    }

    [Fact]
    public void A_store_that_the_configuration_does_not_know_asks_for_no_update()
    {
        _config.ReadCheckOnlyUpdate(Document.Replace("\"Store\": \"GooglePlay\"", "\"Store\": \"Elsewhere\"", StringComparison.Ordinal));

        Assert.True(_config.BuildInfo is { EnablePlay: true, WeakEnablePlay: false });
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("[]", null)]
    [InlineData("""[{"storeType":5,"message":"not here"}]""", null)]
    [InlineData("""[{"storeType":3},{"storeType":2,"endDt":1,"message":"Back soon","more":1}]""", "Back soon")]
    public void A_notice_for_this_store_closes_the_game(string list, string? message)
    {
        _config.ReadNotice(list);

        Assert.Equal(message != null, _config.IsCloseServer(out var notice));
        Assert.Equal(message, notice?.Message);
        Assert.ThrowsAny<Exception>(() => _config.ReadNotice("""[{"storeType":"all"}]"""));
    }
}
