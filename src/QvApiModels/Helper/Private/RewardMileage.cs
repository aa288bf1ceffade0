/*
 * Ties a currency id and a count to the helper id they belong with.
 */
namespace QvApiModels.Helper.Private;

/// <summary>Travels in <see cref="AddHelperResponse"/>.</summary>
public sealed class RewardMileage
{
    public int CurrencyMetaId { get; set; }
    public int Count { get; set; }
    public int HelperId { get; set; }
}
