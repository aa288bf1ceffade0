/*
 * Holds one entry of the Heroes list, with a ceiling flag of its own.
 */
namespace QvApiModels.Logs.Mq.Tavern;

/// <summary>Travels in <see cref="HeroGachaLogRequest"/>.</summary>
public sealed class Hero
{
    public int MetaId { get; set; }
    public int CeilingPoint { get; set; }
    public bool IsCeiling { get; set; }
}
