/*
 * Gives the user manager a profile and a list of achievements, both made from rows of the meta
 * tables. Rows are picked by position, so the tables must be long enough for the fixed indexes,
 * the highest being campaign row 26.
 */
using Game.Shell;
using QvApiModels.Achievement;
using QvApiModels.Hero;
using QvApiModels.Member;

namespace Showings.Interface;

/// <content>The name, the marks and the deeds.</content>
internal static partial class ExamplePlayer
{
    private static void FillProfile(GameService game)
    {
        var (tables, user) = (game.MetaTableManager, game.DataManager.User);
        // The worn thumbnail, title, flag and frame sit at indexes 4, 2, 1 and 2, inside the first
        // 18, 6, 4 and 5 that are unlocked; keep them so when changing either. The thumbnail is
        // set in both User and Insignia and must match. The campaign log uses the same row 26 that
        // FillRoad names as the next stage.
        user.SetProfile(new Profile
        {
            User = new User { UserId = 7, Nickname = "Captain Juno", Level = 42, Exp = 1300, ThumbnailMetaId = tables.UserThumbnailRepository.GetValues()[4].Id },
            Insignia = new Insignia
            {
                ThumbnailMetaId = tables.UserThumbnailRepository.GetValues()[4].Id,
                TitleMetaId = tables.UserTitleRepository.GetValues()[2].Id,
                FlagMetaId = tables.UserFlagRepository.GetValues()[1].Id,
                FrameMetaId = tables.UserFrameRepository.GetValues()[2].Id,
                UnlockedThumbnailMetaIds = [.. tables.UserThumbnailRepository.GetValues().Take(18).Select(static row => row.Id)],
                UnlockedTitleMetaIds = [.. tables.UserTitleRepository.GetValues().Take(6).Select(static row => row.Id)],
                UnlockedFlagMetaIds = [.. tables.UserFlagRepository.GetValues().Take(4).Select(static row => row.Id)],
                UnlockedFrameMetaIds = [.. tables.UserFrameRepository.GetValues().Take(5).Select(static row => row.Id)],
            },
            BattlePowerTopHeroes = [.. tables.UnitRepository.GetValues().Skip(1).Take(5).Select(static (unit, i) =>
                new BattlePowerTopHero { UnitMetaId = unit.Id, CostumeMetaId = unit.NormalCostumeId, BattlePower = 10940 - (i * 610) })],
            TypeToUserLog = new()
            {
                ["Campaign"] = new UserLog { NumVal1 = tables.CampaignRepository.GetValues()[26].Id },
                ["Guild"] = new UserLog { StrVal1 = "Lantern Lodge" },
                ["Expedition"] = new UserLog { NumVal1 = 86 },
                ["BlockCombo"] = new UserLog { NumVal1 = 17 },
                ["BlockDestruction"] = new UserLog { NumVal1 = 48210 },
            },
        });
        // Progress grows by a fifth per row: for a goal of 100 the counts run 20, 40, 60, 80, 100.
        // The fifth row is the first to reach its goal, which is why Achieved starts at i > 3.
        user.SetAchievements([.. tables.UserAchievementRepository.GetValues().Where(static row => row.Step == 2).Select(static (row, i) => new Achievement
        {
            Id = row.Id, MetaId = row.Id, Step = row.Step, ObjectValue = row.QuestObjectValue, AccCount = row.QuestObjectValue * (i + 1) / 5, Achieved = i > 3,
        })]);
    }
}
