using QvApiModels.Guild.War;

namespace Game.Ui.Rows.Guilds;

/// <content>A member in the war.</content>
public sealed partial class GuildWarMemberState
{
    public sealed class MemberStateData
    {
        /// <param name="member">What the server says.</param>
        /// <param name="isPlayerTeam">Whose side the member is on.</param>
        /// <param name="place">Their place in that side's list, the strongest first.</param>
        public MemberStateData(WarMemberState member, bool isPlayerTeam, int place)
        {
            (UserId, State, IsPlayerTeam, PowerRank) = (member.UserId, member.MemberState, isPlayerTeam, place + 1);
            CastleImgName = MetaTableManager.GuildWarCastleRepository.GetCastleImaName(member.Power, member.EliminateCount, isPlayerTeam) ?? "";
            (AttackCount, DefenceCount, EliminateCount) = (member.AttackCount, member.DefenceCount, member.EliminateCount);
            (Nickname, RegenTime, Power) = (member.NickName ?? "", member.RegenTime, member.Power);
            HeroIconDatas = [.. (member.Heroes ?? []).Select(static hero => new GuildWarMemberStateHeroIcon.HeroIconData(hero))];
            IsAllDie = member.Heroes?.Exists(static hero => hero.CurrentHp > 0) != true;
            (ThumbnailMetaId, FrameMetaId, FlagMetaId, TitleMetaId) = (member.ThumbnailMetaId, member.FrameMetaId, member.FlagMetaId, member.TitleMetaId);
        }

        public long UserId { get; }

        public MemberState State { get; }

        public bool IsPlayerTeam { get; }

        public string CastleImgName { get; }

        public int AttackCount { get; }

        public int DefenceCount { get; }

        /// <summary>How often the castle was taken.</summary>
        public int EliminateCount { get; }

        public string Nickname { get; }

        /// <summary>When the troop has rested, in milliseconds.</summary>
        public long RegenTime { get; }

        public int Power { get; }

        public int PowerRank { get; }

        public IReadOnlyList<GuildWarMemberStateHeroIcon.HeroIconData> HeroIconDatas { get; }

        public bool IsAllDie { get; }

        public int ThumbnailMetaId { get; }

        public int FrameMetaId { get; }

        public int FlagMetaId { get; }

        public int TitleMetaId { get; }
    }
}
