using QvApiModels.Guild;

namespace Game.Ui.Rows.Guilds;

/// <summary>How much somebody has won in the guild's war.</summary>
public sealed class GuildWarResultListItem : GuildShareListItemBase
{
    public sealed class ItemData(bool isMine, Rank rank, float percent, int index) : ShareData(rank, percent, isMine, index);
}
