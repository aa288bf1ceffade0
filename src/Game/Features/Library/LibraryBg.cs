/*
 * Connects the library's buttons and lets the keeper speak. OnCreated collects his lines from the
 * table; after that, being shown and being tapped both run OnClick_Spine, which skips the current
 * speech or picks another line. _currSpeechIndex keeps the last line so that it does not come
 * twice in a row, with -1 for none yet.
 */
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Library;

/// <summary>The room with its keeper, who says something else at each tap.</summary>
public sealed class LibraryBg : Component
{
    private const int KeeperId = 8600010;

    /// <summary>He has put his book away and looks at the player.</summary>
    private const string Listening = "idle_nobook";

    [Bind] private Button _btnFate;
    [Bind] private Button _btnStory;
    [Bind] private Button _btnSpine;
    [Bind] private SkeletonGraphic _sgKeeper;
    [Bind] private UISpeech _uiNpcSpeech;

    private readonly List<string> _strSpeeches = [];
    private int _currSpeechIndex = -1;

    protected override void OnCreated()
    {
        _btnFate.Clicked += LibraryContent.OnSelectFate;
        _btnStory.Clicked += LibraryContent.OnSelectStory;
        _btnSpine.Clicked += OnClick_Spine;
        GameUtils.SetUINpcSpine(_sgKeeper, KeeperId, usePosition: false);
        _sgKeeper.Play(Listening);
        // Without a row the keeper stays silent, but the buttons above already work.
        if (GameService.Instance.MetaTableManager.UINpcSettingRepository.Get(KeeperId) is not { } row) return;
        foreach (var line in row.Scripts)
            if (!string.IsNullOrEmpty(line.Script)) _strSpeeches.Add(LocalText.GetScriptString(line.Script));
    }

    protected override void OnShown() => OnClick_Spine();

    private void OnClick_Spine()
    {
        if (_strSpeeches.Count == 0) return;
        // While no new speech can start, a tap only skips the current one and picks no line.
        if (!_uiNpcSpeech.CanPlaying)
        {
            _uiNpcSpeech.SkipSpeech();
            return;
        }

        // Any line but the last one.
        int next = _strSpeeches.Count == 1 ? 0 : Chance.Range(0, _strSpeeches.Count - (_currSpeechIndex < 0 ? 0 : 1));
        if (_strSpeeches.Count > 1 && _currSpeechIndex >= 0 && next >= _currSpeechIndex) next++;
        _currSpeechIndex = next;
        _uiNpcSpeech.SetPlaySpeech(_strSpeeches[next]);
        _sgKeeper.ClearTracks();
        _sgKeeper.Play(Listening);
    }
}
