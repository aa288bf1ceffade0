/*
 * Describes an island's opening to administrators as a stage id range and a period. Nothing here
 * checks that a minimum or start comes first.
 */
namespace QvApiModels.SkyIsland.Admin;

/// <summary>Travels in <see cref="Manager"/>.</summary>
public sealed class SkyIslandOpenData
{
    public int Id { get; set; }
    public int MinStageId { get; set; }
    public int MaxStageId { get; set; }
    public string? StrName { get; set; }
    public long StartDate { get; set; }
    public long EndDate { get; set; }
    public int ApCurrencyId { get; set; }
}
