using Game.Data;
using Game.Shell;
using Game.Ui.Rows;
using QvMetaTable.Tables;

namespace Game.Features.Tavern;

/// <summary>A call of the tavern: for heroes, for the guest of the week, for helpers, or for a legend.</summary>
public sealed class TavernPack(TavernPack.TavernType type, GachaTypeData draw, string? title) : ListItem.ListItemData
{
    public enum TavernType
    {
        Hero,
        Pickup,
        Helper,
        Legend,
    }

    public TavernType Type => type;

    /// <summary>What it costs, and what may come.</summary>
    public GachaTypeData Draw => draw;

    /// <summary>The key of its name.</summary>
    public string? Title => title;

    /// <summary>False between two guests, and for helpers as long as the player has not come far enough.</summary>
    public bool Unlock { get; init; } = true;

    public DateTimeOffset StartDate { get; init; }

    public DateTimeOffset EndDate { get; init; }

    /// <summary>Null between two guests, and where anybody may come.</summary>
    public UnitData? Hero => Unlock && type is TavernType.Pickup or TavernType.Legend ? GameService.Instance.MetaTableManager.UnitRepository.Get(draw.UnitId) : null;

    public bool IsSale
    {
        get
        {
            var tavern = GameService.Instance.DataManager.Tavern;
            return type switch
            {
                TavernType.Helper => tavern.ScheduleResponse?.IsHelperGachaSale == true,
                TavernType.Legend => tavern.IsLegendGachaSale(draw.Id),
                _ => tavern.IsHeroGachaSale(draw.Id),
            };
        }
    }

    /// <summary>The next time at which it opens or ends, in Unix milliseconds; 0 for one that is always there.</summary>
    public long ChangesAt => type == TavernType.Pickup ? TavernDataManager.TimeOf(Unlock ? EndDate : StartDate) : 0;
}
