/*
 * Gives featured and legend draws a schedule each, while hero and helper discounts are plain flags
 * without times.
 */
namespace QvApiModels.Tavern;

/// <summary>The answer to GET /tavern/gacha/list.</summary>
public sealed class GachaScheduleResponse
{
    public GachaSchedule? PickUp { get; set; }
    public GachaSchedule? Legend { get; set; }
    public bool IsHeroGachaSale { get; set; }
    public bool IsHelperGachaSale { get; set; }
}
