/*
 * Returns the items gained with the package's PackageExpiry, whose ReceiveAt tells of the last
 * claim.
 */
using QvApiModels.Common;

namespace QvApiModels.Store;

/// <summary>The answer to POST /store/package/period-receive.</summary>
public sealed class PeriodPackageReceiveResponse
{
    public List<RewardItem>? Acquires { get; set; }
    public PackageExpiry? PackageExpiry { get; set; }
}
