using System.Numerics;
using QvEngine.Animation.Tweens;
using QvEngine.Input;
using QvEngine.Layouts;

namespace QvEngine.Widgets;

/// <summary>A key that opens a list of choices and shows the one that was made. A tap elsewhere closes the list.</summary>
public sealed class DropDown : Component, IBuilt
{
    [Bind] private Button _key;
    [Bind] private GameObject _list;
    [Bind] private Button _choice;

    private const float OpenSeconds = 0.14f;

    private readonly List<Button> _choices = [];
    private string[] _options = [];

    /// <summary>The player made another choice.</summary>
    public event Action<int>? Changed;

    /// <summary>The open list went away, by a choice or without one.</summary>
    public event Action? Closed;

    /// <summary>The texts to choose from.</summary>
    public string[] Options
    {
        get => _options;
        set
        {
            _options = value;
            Selected = Math.Clamp(Selected, 0, Math.Max(0, value.Length - 1));
            if (IsOpen) ShowChoices();
        }
    }

    /// <summary>The number of the choice. Setting it tells nobody.</summary>
    public int Selected
    {
        get;
        set
        {
            field = value;
            if (value >= 0 && value < _options.Length) _key.Text = _options[value];
        }
    }

    public bool IsOpen => _list.ActiveSelf;

    public void Open()
    {
        _list.SetActive(true);
        ShowChoices();
        _list.Transform.Scale = new Vector2(1, 0.6f);
        _list.Transform.ScaleTo(1, OpenSeconds).SetEase(Ease.OutBack);
    }

    public void Close()
    {
        if (!IsOpen) return;
        _list.SetActive(false);
        Closed?.Invoke();
    }

    /// <inheritdoc />
    protected internal override void OnCreated() => _key.Clicked += Flip;

    /// <inheritdoc />
    protected internal override void OnFrame()
    {
        if (!IsOpen) return;
        foreach (var touch in InputState.Touches)
            if (touch.Began && !touch.IsOn(GameObject)) Close();
    }

    /// <inheritdoc />
    protected internal override void OnHidden() => _list.SetActive(false);

    void IBuilt.OnBuilt()
    {
        if (_list != null) _list.SetActive(false);
        if (_choice != null) _choice.GameObject.SetActive(false);
    }

    private void Flip()
    {
        if (IsOpen) Close();
        else Open();
    }

    private void ShowChoices()
    {
        while (_choices.Count < _options.Length)
        {
            int index = _choices.Count;
            var choice = _choice.Copy(_choice.GameObject.Parent);
            choice.GameObject.IsMadeAnew = true;
            choice.Clicked += () => Choose(index);
            _choices.Add(choice);
        }

        for (int i = 0; i < _choices.Count; i++)
        {
            _choices[i].GameObject.SetActive(i < _options.Length);
            if (i >= _options.Length) continue;
            _choices[i].Text = _options[i];
            _choices[i].GameObject.GetOrAdd<Looks>().Turn("on", i == Selected);
        }
    }

    private void Choose(int index)
    {
        Close();
        if (Selected == index) return;
        Selected = index;
        Changed?.Invoke(index);
    }
}
