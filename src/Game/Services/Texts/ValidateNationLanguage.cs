using Game.Services.Delivery;
using Game.Shell;
using QvApiModels.Chat.Enums;
using QvApiModels.Common;
using QvMetaTable.Defines;

namespace Game.Services.Texts;

/// <summary>Which languages, channels and rules the player's country has, as far as the application configuration has opened them.</summary>
public static partial class ValidateNationLanguage
{
    private const string UsualNation = "US";

    /// <summary>The countries by their telephone codes.</summary>
    public enum CountryCode
    {
        US = 1,
        JP = 81,
        KR = 82,
        HK = 852,
    }

    private static CDNConfig Config => GameService.Instance.CDNConfig;

    private static MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    /// <summary>The country that developers try out. The tables that name it are loaded by its rules, so that at first there is none.</summary>
    private static CountryCode ChosenCode =>
        Tables.IsLoaded ? Parse(Tables.ConstantRepository.GetString(nameof(CountryCode)), CountryCode.US) : CountryCode.US;

    private static string Nation => GameService.Instance.PlatformService.NationCode;

    /// <summary>The language if the game is open in it, else English.</summary>
    public static LocalizeType GetLocalizeType(LocalizeType localizeType) =>
        GetLocalizeTypes().Contains(localizeType) ? localizeType : LocalizeType.ENG;

    /// <summary>The languages on offer. A configuration without countries opens them all.</summary>
    public static List<LocalizeType> GetLocalizeTypes() =>
        [.. Enum.GetValues<LocalizeType>().Where(static language => Config.GetRegionInfoCount() == 0 || Config.ExistRegionInfo(language))];

    /// <summary>The channel of the player's language.</summary>
    public static LocalChannelCode GetChatChannelCode() => Languages.Of(GetLocalizeType(GameService.Instance.GetLocalizeType())).Channel;

    /// <summary>Those of the chat's channels that are open.</summary>
    public static List<LocalChannelCode> GetChatChannelCodes(IEnumerable<LocalChannelCode> all) => [.. all.Where(Config.ExistRegionInfo)];

    public static string GetNationCode(string country) => Config.ExistRegionInfo(country) ? country : UsualNation;

    /// <summary>The country whose rules on refunds are shown. Developers see another country's by a constant.</summary>
    public static Region.Country GetCountry()
    {
        if (!Config.IsDevNoReviewServer) return Parse(Nation, Region.Country.US);
        if (Nation == nameof(Region.Country.JP)) return Region.Country.JP;
        return Parse(ChosenCode.ToString(), Region.Country.US);
    }

    public static bool IsShowRefund(Region.Country country) => country == GetCountry();

    /// <summary>The country by whose rules is played: that of the live server, else the player's own.</summary>
    public static CountryCode GetCountryCode()
    {
        if (Config.IsDevServer) return ChosenCode;
        return GameService.Instance.PlatformService.SelectLiveServer.ToUpperInvariant() switch
        {
            "" => Parse(Nation, CountryCode.US),
            "LIVE_KOREA" => CountryCode.KR,
            "LIVE_JAPAN" => CountryCode.JP,
            "LIVE_HONGKONG" => CountryCode.HK,
            _ => CountryCode.US,
        };
    }

    /// <summary>Whether the shop tells how much more a package is worth than its price.</summary>
    public static bool GetPackageEfficiencyOpen() => Tables.ConstantRepository.GetBool("PackageEfficiencyOpen_" + (Config.IsDevServer ? OfLanguage() : OfCountry()));

    /// <summary>The live server of a country.</summary>
    public static string GetChangeServerName(string country) => country.ToUpperInvariant() switch
    {
        "KR" => "LIVE_KOREA",
        "JP" => "LIVE_JAPAN",
        _ => "LIVE_HONGKONG",
    };

    private static string OfLanguage() => Languages.Of(GetLocalizeType(GameService.Instance.GetLocalizeType())).Country is var country && country is "KR" or "JP" ? country : "CA";

    private static string OfCountry() => GetCountryCode() is var code && code is CountryCode.KR or CountryCode.JP ? code.ToString() : "CA";

    private static T Parse<T>(string name, T usual) where T : struct, Enum =>
        Enum.TryParse(name, ignoreCase: true, out T value) && Enum.IsDefined(value) ? value : usual;
}
