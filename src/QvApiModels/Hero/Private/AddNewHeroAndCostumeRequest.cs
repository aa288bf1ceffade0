using QvApiModels.Inventory.Private;

namespace QvApiModels.Hero.Private;

/// <summary>Sent to the hero service by another service.</summary>
public sealed class AddNewHeroAndCostumeRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public List<Unit>? Units { get; set; }
    public List<int>? CostumeMetaIds { get; set; }
    public TransactionReason TransactionReason { get; set; }
}
