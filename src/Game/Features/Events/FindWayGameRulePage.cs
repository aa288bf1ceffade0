/*
 * Builds a page of rules from a resource named by a key. Each entry becomes a copy of the text or
 * the picture template under _content. The last key is kept in _shownKey, so asking for the same
 * page again does not load or build it anew.
 */
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Events;

/// <summary>The rules in words and pictures. They are a file of the content, so that a new season may bring others.</summary>
public sealed class FindWayGameRulePage : ContentViewBase
{
    [Bind] private GameObject _content;
    [Bind] private Text _txtRule;
    [Bind] private Image _imgRule;

    private string _shownKey = "";

    public void SetRulePage(string? gameRuleDataKey)
    {
        if (string.IsNullOrEmpty(gameRuleDataKey) || gameRuleDataKey == _shownKey) return;
        _shownKey = gameRuleDataKey;
        _content.DestroyChildren();
        foreach (var rule in ResourceManager.LoadResource<GameRuleData>("GameRuleData/" + gameRuleDataKey, ResourceManager.Bundle.gameruledata)?.GameRuleDatas ?? [])
        {
            // An entry that is not a string is taken as the name of a picture, and is left out if
            // there is none.
            if (rule.ContentType == GameRuleData.ContentType.String) Add(_txtRule).Value = LocalText.GetString(rule.Key);
            else if (AtlasService.GetEvent(rule.Key) is { } picture) Add(_imgRule).Sprite = picture;
        }
    }

    private T Add<T>(T template) where T : Component
    {
        var row = template.Copy(_content);
        row.GameObject.SetActive(true);
        return row;
    }
}
