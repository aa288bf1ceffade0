/*
 * Links a costume's slot to a hero's slot by long ids, while the costume's kind is an int.
 */
namespace QvApiModels.Hero.Admin;

/// <summary>Travels in <see cref="CostumeListResponse"/>.</summary>
public sealed class Costume
{
    public long SlotId { get; set; }
    public int CostumeMetaId { get; set; }
    public long HeroSlotId { get; set; }
    public long CreatedAt { get; set; }
    public long UpdatedAt { get; set; }
}
