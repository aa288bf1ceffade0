/*
 * Speaks a random line when shown and at each tap, while a tap during a running speech only
 * completes or cuts it through SkipSpeech.
 */
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Expeditions;

/// <summary>Wren, who sees everybody off. She says another line at each tap.</summary>
public sealed class ExpeditionNpcController : Component
{
    private const int NpcId = 8600001;
    private const int Lines = 3;

    [Bind] private SkeletonGraphic _sgNpc;
    [Bind] private Button _btnNpc;
    [Bind] private UISpeech _speech;

    private int _line = -1;

    protected override void OnCreated()
    {
        GameUtils.SetUINpcSpine(_sgNpc, NpcId, usePosition: false);
        _btnNpc.Clicked += Talk;
    }

    protected override void OnShown() => Talk();

    private void Talk()
    {
        if (!_speech.CanPlaying)
        {
            _speech.SkipSpeech();
            return;
        }

        _line = UIUtils.GetExcludeInt(0, Lines, _line);
        _speech.SetPlaySpeech(LocalText.GetScriptString($"Expedition_NPC_Dialog_0{_line + 1}"));
        _ = _sgNpc.PlayOnce("idle2", "idle");
    }
}
