using QvApiModels.Common;

namespace QvApiModels.Endpoints;

/// <summary>The paths of the JSON files on the content host. They need no session and have no envelope.</summary>
public static class StaticFiles
{
    public const string AppConfig = "/appconfig/appconfig.json";
    public const string MaintenanceExtra = "/appconfig/maintenance_extra.json";

    /// <summary>The folder, beside the languages' own, of pictures without words. The host serves them in every language's folder.</summary>
    public const string AnyLanguage = "any";

    public static string Banner(Region.Language language) => $"/banner/banner_{Name(language)}.json";

    public static string Notice(Region.Language language) => $"/notice/notice_{Name(language)}.json";

    public static string TypeNotice(Region.Language language) => $"/notice/type_notice_{Name(language)}.json";

    /// <summary>A language as it stands in paths.</summary>
    public static string Name(Region.Language language) => language.ToString().ToLowerInvariant();
}
