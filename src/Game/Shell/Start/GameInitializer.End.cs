using Game.Services;
using Game.Shell.Patching;
using Game.Stories;
using QvEngine.Routines;
using static Game.Platform.PlatformService;

namespace Game.Shell.Start;

/// <content>The last steps, and the way into the game.</content>
public sealed partial class GameInitializer
{
    /// <summary>Lets the full gauge be seen.</summary>
    private const float EndPause = 0.2f;

    private async Task ProcessPatchList()
    {
        ShowStep(0.8f, "Sys_Msg_Verify_Bundle");
        await GameObject.GetOrAdd<PatchProcess>().StartPatch(_introScene).WaitAsync(Lifetime);
    }

    private static void ProcessLoadAtlas()
    {
        (Game.AtlasService.Tables, Game.AtlasService.ServerTime) = (Game.MetaTableManager, Util.GetCurrentDateTime);
        Game.AtlasService.LoadCommonAtlas();
    }

    private async Task SendLoginEvent()
    {
        Data.User.LoginCheck = true;
        await Answer(done => Data.User.CheckLoginEvent(done));
    }

    private async Task EndInitProcess()
    {
        Game.PlatformService.SendAppsFlyerEvent(TS2_EventType.ts2_title, TS_EventProcessType.end);
        ShowStep(1, "Sys_Msg_Complete_Process");
        await Wait.Seconds(EndPause).AsTask(Lifetime);
        StartNextScene();
    }

    /// <summary>Newcomers see the first story before the town.</summary>
    private static void StartNextScene()
    {
        Data.SettingBlockDataManager.Initialize();
        Game.SceneController.OpenScene(StoryManager.HasFinishedIntroStoryScene ? SceneId.Lobby : SceneId.FirstUserStory);
    }
}
