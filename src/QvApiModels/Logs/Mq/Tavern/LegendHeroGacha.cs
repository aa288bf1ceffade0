/*
 * Holds one entry of the LegendHeroGachas list; unlike Hero, it carries a ceiling count beside its
 * ceiling flag.
 */
namespace QvApiModels.Logs.Mq.Tavern;

/// <summary>Travels in <see cref="LegendHeroGachaLogRequest"/>.</summary>
public sealed class LegendHeroGacha
{
    public int GachaGroupId { get; set; }
    public int GachaNum { get; set; }
    public int RewardType { get; set; }
    public int MetaId { get; set; }
    public int Amount { get; set; }
    public bool IsCeiling { get; set; }
    public int CeilingCount { get; set; }
}
