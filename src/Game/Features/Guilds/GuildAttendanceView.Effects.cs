using System.Numerics;
using Game.Battle.Effects;
using Game.Board;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Popups;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Storage;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <content>What bursts, flies and talks around the board. None of it changes the game.</content>
public sealed partial class GuildAttendanceView
{
    private const string ClerkName = "clerk", GuideName = "ImageGuideData_Guild_Attendance";
    private const string MergeFxPath = "FX/FX_Ingame_UI/FX_Block_Merge/fx_block_merge_", FlyingPath = "UI/Ingame/Default_Pang";
    private const int ClerkId = 8600005;
    private const float FlightSeconds = 0.45f, BurstSeconds = 2, PunchSeconds = 0.3f, RiseSeconds = 0.8f, Rise = 45;

    [Bind] private SkeletonGraphic _skeletonGraphic;
    [Bind] private Button _btnNpc;
    [Bind] private Text _txtNPC;
    [Bind] private GameObject _chanceShowParent;
    [Bind] private Text _chanceRes;

    protected override void OnCreated() => GameUtils.SetUINpcSpine(_skeletonGraphic, ClerkId, usePosition: false);

    private void ShowDestroyed(List<QVMsgBlockDestroyInfoList.BlockDestroyInfo> blocks)
    {
        int visit = _visit;
        foreach (var block in blocks)
        {
            var (type, place) = (block.BlockType, _gameSystem!.GetBlockCoordPos(block.CoordX, block.CoordY));
            CallLater(block.DelayTime, () =>
            {
                if (visit == _visit) Burst(type, place);
            });
        }
    }

    /// <summary>The block's light flies to the number, which counts it.</summary>
    private void Burst(BlockType type, Vector2 place)
    {
        var parent = _gameSystem!.UIIngameMain.UIHighDepthEffectParent.GameObject;
        if (ColorNames.IsColor(type) && ResourceManager.LoadResource<Layout>(MergeFxPath + type.LowerName(), ResourceManager.Bundle.fx) is { } effect)
        {
            var burst = effect.Create(parent);
            burst.Transform.Position = place;
            CallLater(BurstSeconds, () =>
            {
                if (burst != null) burst.Destroy();
            });
        }

        if (ResourceManager.LoadResource<Layout>(FlyingPath, ResourceManager.Bundle.ui_ingame) is not { } flying) return;
        var light = flying.Create<PangEffect>(parent);
        light.Transform.Position = place;
        light.SetColor(QvClientPuzzlePropertyData.Instance.GetEffectBlockTypeColor(type));
        light.Get<Comp_Bezier>()!.Play(_txtDestroyBlockCount.Transform.Position, FlightSeconds, static arrived => arrived.Destroy());
        _shownBlocks = Math.Min(_shownBlocks + 1, _content.ViewData.DestroyBlocks);
        ShowCounts();
    }

    private void ShowAddedChanceIcon(Vector2 place, int count)
    {
        _txtRemainTurn.Transform.PunchScale(new Vector2(1.2f), 0.7f, swings: 1);
        _chanceRes.Value = $"+{count}";
        var icon = _chanceRes.Copy(_chanceShowParent);
        icon.Transform.Position = place;
        icon.GameObject.SetActive(true);
        icon.Transform.PunchScale(new Vector2(1.3f), PunchSeconds)
            .OnComplete(() => icon.Transform.MoveYTo(icon.Transform.AnchoredPosition.Y + Rise, RiseSeconds).OnComplete(() => icon.GameObject.Destroy()));
    }

    private void OnClick_NPC()
    {
        var table = MetaTableManager.GuildNPCReactionRepository;
        if (!table.Has(ClerkName)) return;
        var reactions = table.Get(ClerkName).ToList();
        var reaction = reactions[Chance.Range(0, reactions.Count)];
        _skeletonGraphic.Play(reaction.GuildNpcAnimation ?? "idle", loops: false);
        _skeletonGraphic.Queue("idle");
        _txtNPC.Value = LocalText.GetScriptString(reaction.GuildNpcDialogue);
    }

    /// <summary>The first time, the guide opens by itself.</summary>
    private static async Task ShowImageGuideIfNeeded()
    {
        if (CommonImageGuidePopup.Find(GuideName) is not { ForceShowOnStartLocalCheckString: { Length: > 0 } name } guide) return;
        string key = $"StringImageGuideAtStart_{DataManager.User.UserId}_{name}";
        if (Preferences.GetInt(key) != 0) return;
        Popup? shown = null;
        GameService.Instance.PopupManager.OpenPopup(PopupId.CommonImageGuide, popup =>
        {
            shown = popup;
            ((CommonImageGuidePopup)popup).ShowImageGuide(guide);
        });
        Preferences.SetInt(key, 1);
        await Popup.UntilClosed(shown);
    }
}
