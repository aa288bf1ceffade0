/*
 * Holds one entry of the HelperGachas list, as plain values that nothing here checks.
 */
namespace QvApiModels.Logs.Mq.Tavern;

/// <summary>Travels in <see cref="HelperGachaLogRequest"/>.</summary>
public sealed class HelperGacha
{
    public int GachaType { get; set; }
    public int MetaId { get; set; }
    public int Amount { get; set; }
    public int HelperGachaId { get; set; }
}
