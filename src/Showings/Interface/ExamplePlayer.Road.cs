/*
 * Sets how far the campaign has come, the decks last used, the helpers and the stamina count, each
 * in its own data manager. Fill calls it after the heroes are set.
 */
using Game.Data;
using Game.Shell;
using QvApiModels.Campaign;
using QvApiModels.Helper;
using QvApiModels.Inventory;

namespace Showings.Interface;

/// <content>How far the player is on the road, with whom, and who helps.</content>
internal static partial class ExamplePlayer
{
    private static void FillRoad(GameService game)
    {
        var data = game.DataManager;
        var stage = game.MetaTableManager.CampaignRepository.GetValues()[26];
        // Row 26 is the stage still to be won, and the id just below it is given as the one
        // cleared.
        data.Campaign.UpdateCampaignStage(new Stage { StageId = stage.Id - 1, NextStageId = stage.Id });
        data.Campaign.UsedDecksResponse = new DecksResponse
        {
            Decks = [new Deck { HeroIds = [1, 2, 3, 4, 5], HelperId = 3 }, new Deck { HeroIds = [6, 7, 8, 0, 5] }, new Deck { HeroIds = [9, 2, 12, 13, 1], HelperId = 5 }],
        };
        // Initialize first and set the response after, the same order FillHeroes keeps for the
        // heroes.
        data.Helper.OnInitialize();
        data.Helper.SetAllHelperResponse(new AllHelperResponse
        {
            Helpers = [.. game.MetaTableManager.HelperRepository.GetValues().Take(7).Select(static helper => new Helper { HelperId = helper.Id, SupplyCounts = [1, 0, 2] })],
        });
        data.Ap.InitData(new ApResponse { ApItems = [new ApResponse.ApItem { ApCurrencyId = ApDataManager.DefaultApId, Count = 48, MaxCount = 60 }] });
        data.GameMode.ResetCampaignMode();
    }
}
