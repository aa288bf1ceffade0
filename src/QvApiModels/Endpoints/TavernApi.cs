/*
 * Describes the calls that list the tavern's draws and perform them for heroes, helpers and
 * legends.
 */
using QvApiModels.Tavern;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of the tavern's draws.</summary>
public static class TavernApi
{
    public static readonly Endpoint<Nothing, GachaScheduleResponse> GetList =
        new("GET", "/tavern/gacha/list");

    /// <summary>
    /// Answers with a single GachaSchedule, not the GachaScheduleResponse of GetList.
    /// </summary>
    public static readonly Endpoint<Nothing, GachaSchedule> GetTypeList =
        new("GET", "/tavern/gacha/list/{0}");

    public static readonly Endpoint<HeroGachaRequest, GachaResponse> HeroGacha =
        new("POST", "/tavern/gacha/hero");

    public static readonly Endpoint<HelperGachaRequest, GachaResponse> HelperGacha =
        new("POST", "/tavern/gacha/helper");

    /// <summary>
    /// Unlike the hero and helper draws, which share GachaResponse, this one has its own answer
    /// type.
    /// </summary>
    public static readonly Endpoint<LegendGachaRequest, LegendGachaResponse> LegendGacha =
        new("POST", "/tavern/gacha/hero/legend");
}
