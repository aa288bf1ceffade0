using Game.Services.Texts;
using Game.Ui.Rows.Rankings;
using QvApiModels.ChallengeTower;

namespace Game.Features.Tower;

/// <summary>Somebody who climbs the tower in this season.</summary>
public sealed class TowerRankingListItem : RankedPlayerListItem
{
    public sealed class RankingListItemData : PlayerData
    {
        public RankingListItemData(Rank rank, bool isMine, int index)
        {
            (Index, IsMine, Rank) = (index, isMine, rank.Order);
            (UserId, ThumbnailId, FrameId, UserLv, UserName) = (rank.UserId, rank.ProfileMetaId, rank.FrameMetaId, rank.Level, rank.Nickname ?? "");
            (HasGuild, GuildMarkId, GuildName, Score) = (rank.GuildId > 0, rank.GuildMarkId, rank.GuildName ?? "", rank.Score);
        }

        /// <summary>The player, who is not among the best.</summary>
        /// <param name="rank">The place, or 0.</param>
        /// <param name="strRank">What places like this one are called. None for somebody who has not won a floor.</param>
        /// <param name="floors">What the player has won in this season.</param>
        public RankingListItemData(int rank, string? strRank, List<Stage> floors)
        {
            (IsMine, IsNone, Rank, StrRank) = (true, floors.Count == 0, rank, LocalText.GetString(strRank ?? "Rank_Not_Play"));
            var (user, insignia) = (DataManager.User.User, DataManager.User.Profile?.Insignia);
            (UserId, UserLv, UserName) = (DataManager.User.UserId, user?.Level ?? 0, user?.Nickname ?? "");
            (ThumbnailId, FrameId) = (user?.ThumbnailMetaId ?? 0, insignia?.FrameMetaId ?? 0);
            HasGuild = DataManager.Guild.IsInGuildState();
            (GuildMarkId, GuildName) = (DataManager.Guild.GuildAndUser?.MarkId ?? 0, DataManager.Guild.GuildAndUser?.GuildName ?? "");
            Score = floors.Sum(static floor => floor.MaxScore);
        }
    }
}
