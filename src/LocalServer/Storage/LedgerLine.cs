using QvApiModels.Common;
using QvApiModels.Inventory.Private;

namespace LocalServer.Storage;

/// <summary>One change to a player's possessions. All lines of a player add up to what they have.</summary>
internal readonly record struct LedgerLine(long PlayerId, long At, TransactionReason Reason, TransactionItemType Type, int MetaId, long Change);
