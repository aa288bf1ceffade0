/*
 * Fills the hero manager with progress for each fate in the table, varied by the fate's position.
 */
using Game.Shell;
using QvApiModels.Hero;

namespace Showings.Interface;

/// <content>Some fates are well under way, and presents wait.</content>
internal static partial class ExamplePlayer
{
    public static void FillFates()
    {
        var game = GameService.Instance;
        var steps = game.MetaTableManager.FateLvRepository.GetValues();
        // The level count cycles through 1, 2, 3, 0, and each third fate from the first has one
        // reward. The second fate has a count of 2 and no reward: levels 0 and 1 are StateAble,
        // and RewardAble starts at level 2. Condition values grow with the position but are capped
        // at what the condition asks.
        game.DataManager.Hero.SetFateResponse(new FateResponse
        {
            FateData = [.. game.MetaTableManager.FateRepository.GetValues().Select((fate, i) => new FateInfo
            {
                Id = fate.Id,
                FateLvCount = (i + 1) % 4,
                RewardCount = i % 3 == 0 ? 1 : 0,
                FateLvData = [.. steps.Where(step => step.FateLvGroupNum == fate.FateLvGroupNum).Select((step, level) => new FateLvInfo
                {
                    Id = step.Id,
                    StateAble = level < (i + 1) % 4,
                    RewardAble = level >= ((i + 1) % 4) - (i % 3 == 0 ? 1 : 0),
                    FateActivate = [.. step.FateActivates.Select(condition => new FateActivateInfo { FateActivateValue = Math.Min(3 + i, condition.FateActivateValue) })],
                })],
            })],
        });
    }
}
