/*
 * Shows administrators a package's sale period with an active flag and a separate
 * UserPackageEndAt, but no purchase count.
 */
namespace QvApiModels.Store.Admin;

/// <summary>Travels in <see cref="PackageDisplayStandsResponse"/>.</summary>
public sealed class PackageDisplayStand
{
    public int Id { get; set; }
    public bool IsAdminActive { get; set; }
    public long StartDate { get; set; }
    public long EndDate { get; set; }
    public long UserPackageEndAt { get; set; }
}
