/*
 * Adapts a mini-game ranking entry to the PlayerData that the base row displays, adding nothing to
 * the view itself.
 */
using Game.Ui.Rows.Rankings;
using QvApiModels.Mission.MiniGame;

namespace Game.Ui.Rows.Events;

/// <summary>Somebody in the ranking of the game of ways.</summary>
public sealed class EventFindWayRankListItem : RankedPlayerListItem
{
    public sealed class ItemData : PlayerData
    {
        /// <summary>
        /// Ranks count from 1, so a RankOrder of 0 sets IsNone. Missing names become empty strings.
        /// </summary>
        public ItemData(MiniGameRankList player, int index)
        {
            (Index, Rank, IsNone) = (index, player.RankOrder, player.RankOrder < 1);
            (UserId, ThumbnailId, FrameId, UserLv, UserName) = (player.UserId, player.ThumbnailMetaId, player.FrameMetaId, player.Level, player.NickName ?? "");
            (HasGuild, GuildMarkId, GuildName, Score) = (player.HasGuild, player.GuildMarkId, player.GuildName ?? "", player.Score);
        }
    }
}
