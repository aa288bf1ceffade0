using System.Numerics;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Features.Advent;

/// <summary>A day in the scout's notebook: a sketch and what was found out. Today's line is still being written.</summary>
public sealed class AdventDiaryRecord : ContentViewBase
{
    private const float Delay = 0.5f;
    private const float SweepSeconds = 1;
    private const float FadeSeconds = 0.2f;

    [Bind] private Text _txtDay;
    [Bind] private Text _txtDiary;
    [Bind] private Image _imgPicture;
    [Bind] private GameObject _goRecord;
    [Bind] private GameObject _goNew;
    [Bind] private GameObject _goWriting;

    /// <summary>The line with its pen, which uncovers what it has passed.</summary>
    [Bind] private Transform _mask;
    [Bind] private CanvasGroup _pen;

    private Data? _data;
    private Sequence? _writing;
    private float _width;

    public void UpdateView(Data data)
    {
        _data = data;
        _txtDay.Value = LocalText.GetStringFormat("Advent_Investigation_Quest_Day", data.MetaData?.DayOrder);
        _goWriting.SetActive(data.IsWriting);
        _goRecord.SetActive(!data.IsWriting);
        _goNew.SetActive(data.IsDiaryFxOn);
        _pen.GameObject.SetActive(false);
        if (data.IsWriting) return;
        _txtDiary.Value = LocalText.GetScriptString(data.MetaData?.ScriptScoutingDiary);
        _imgPicture.Sprite = AtlasService.GetAdvent(data.MetaData?.ScoutingDairyResource);
    }

    /// <summary>The player opens the notebook: what is new was read, and the pen writes on.</summary>
    public void StartFx()
    {
        if (_data is not { } data) return;
        if (data.IsWriting) Write();
        if (!data.IsDiaryFxOn) return;
        data.IsDiaryFxOn = false;
        DataManager.Advent.GetSaveData().PrepareDiaryFx.Add(data.Index);
        DataManager.Advent.Save();
    }

    protected override void OnHidden()
    {
        _writing?.Kill();
        if (_width > 0) _mask.Width = _width;
    }

    private void Write()
    {
        if (_width <= 0) _width = _mask.Width;
        _writing?.Kill();
        _mask.Width = 0;
        _pen.Alpha = 1;
        _pen.Transform.AnchoredPosition = _pen.Transform.AnchoredPosition with { X = 0 };
        _pen.GameObject.SetActive(true);
        _writing = new Sequence();
        _writing.AppendInterval(Delay);
        _writing.Append(_pen.Transform.MoveXTo(_width, SweepSeconds));
        _writing.Join(_mask.SizeTo(new Vector2(_width, _mask.Height), SweepSeconds));
        _writing.Append(_pen.FadeTo(0, FadeSeconds));
        _writing.OnComplete(() => _pen.GameObject.SetActive(false));
    }

    /// <param name="index">Its place among the days that are done.</param>
    public sealed class Data(int index, bool isWriting, int questId)
    {
        public int Index => index;

        public bool IsWriting => isWriting;

        /// <summary>The player has not read it yet.</summary>
        public bool IsDiaryFxOn { get; set; }

        public AdventScoutingQuestData? MetaData { get; } = GameService.Instance.MetaTableManager.AdventScoutingQuestRepository.Get(questId);
    }
}
