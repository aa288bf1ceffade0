using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvCore.Puzzle.Common;

namespace Game.Features.Options;

/// <summary>Shows at once how the blocks will look.</summary>
public sealed class SettingBlockPopup : Popup<SettingBlockContent>
{
    [Bind] private BlockColorChoice[] _colors = [];
    [Bind] private Toggle _toggleUseSymbol;
    [Bind] private Button _btnReset;
    [Bind] private Button _btnSave;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        AtlasService.LoadIngameItemBlockAtlas();
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        foreach (var color in _colors) color.SetImages(AtlasService);
        UpdateView();
    }

    /// <summary>Only battles need the board's pictures otherwise.</summary>
    public override void Close()
    {
        base.Close();
        AtlasService.UnloadIngameItemBlockAtlas();
    }

    protected override void OnStarted()
    {
        foreach (var color in _colors) color.Changed += OnRatio;
        _toggleUseSymbol.Changed += OnClickToggleUseSymbol;
        _btnReset.Clicked += OnClickReset;
        _btnSave.Clicked += OnClickSave;
    }

    private void UpdateView()
    {
        if (_content == null) return;
        var choice = _content.Choice;
        _toggleUseSymbol.SetQuietly(choice.UseSymbol);
        foreach (var color in _colors) color.Show(choice.GetRatio(color.Block), choice.UseSymbol);
    }

    private void OnRatio(BlockType block, float ratio)
    {
        if (_content == null) return;
        _content.SetRatio(block, ratio);
        UpdateView();
    }

    private void OnClickToggleUseSymbol(bool isOn)
    {
        if (_content == null) return;
        _content.Choice.UseSymbol = isOn;
        UpdateView();
    }

    private void OnClickReset()
    {
        if (_content == null) return;
        _content.OnClickReset();
        UpdateView();
    }

    private void OnClickSave()
    {
        if (_content != null) _content.OnClickSave();
        Close();
    }
}
