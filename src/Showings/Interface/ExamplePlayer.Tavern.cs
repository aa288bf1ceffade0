/*
 * Gives the tavern manager its schedules: one pick-up that is open, none to follow, and up to two
 * legends of which the first is on sale.
 */
using Game.Shell;
using QvApiModels.Tavern;

namespace Showings.Interface;

/// <content>Who waits in the tavern.</content>
internal static partial class ExamplePlayer
{
    private static void FillTavern(GameService game)
    {
        var tables = game.MetaTableManager;
        game.DataManager.Tavern.SetGachaScheduleList(new GachaScheduleResponse
        {
            IsHelperGachaSale = true,
            PickUp = new GachaSchedule { OpenSchedules = [For(tables.HeroGachaTypeRepository.GetValues()[1].Id, 107, false)], NextSchedules = [] },
            Legend = new GachaSchedule { OpenSchedules = [.. tables.LegendGachaTypeRepository.GetValues().Take(2).Select(static (legend, i) => For(legend.Id, 50, i == 0))] },
        });
    }

    /// <summary>
    /// The start lies an hour back, so a schedule is already open when it is made. Hours count from
    /// now: 107 means just under four and a half days.
    /// </summary>
    private static GachaScheduleData For(int id, int hours, bool isSale) =>
        new() { Id = id, StartDate = DateTimeOffset.UtcNow.AddHours(-1), EndDate = DateTimeOffset.UtcNow.AddHours(hours), IsSale = isSale };
}
