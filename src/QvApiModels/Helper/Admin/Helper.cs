/*
 * Distinct from the Helper in QvApiModels.Helper: this one has four time fields and no supply
 * counts.
 */
namespace QvApiModels.Helper.Admin;

/// <summary>Travels in <see cref="HelpersResponse"/>.</summary>
public sealed class Helper
{
    public int HelperId { get; set; }
    public long CreatedAt { get; set; }
    public long UpdatedAt { get; set; }
    public long UseAt { get; set; }
    public long DisUseAt { get; set; }
}
