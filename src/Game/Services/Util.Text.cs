using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Game.Services.Texts;
using QvApiModels.Common;
using QvCore.Logics;
using QvMetaTable.Defines;

namespace Game.Services;

/// <content>What players may write, and numbers in texts.</content>
public static partial class Util
{
    private const string RandomLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789";

    /// <summary>Capital letters and digits that nobody can guess.</summary>
    public static string RandomString(int length) => RandomNumberGenerator.GetString(RandomLetters, length);

    public static string CommaStr(IEnumerable<string> texts) => string.Join(", ", texts);

    /// <summary>The text without white space, symbols and punctuation.</summary>
    public static string ValidateString(string text)
    {
        var kept = new StringBuilder(text.Length);
        foreach (var rune in text.EnumerateRunes())
            if (!Rune.IsWhiteSpace(rune) && !Rune.IsSymbol(rune) && !Rune.IsPunctuation(rune)) kept.Append(rune.ToString());
        return kept.ToString();
    }

    public static bool CheckNumericPattern(string text) => text.All(char.IsAsciiDigit);

    /// <summary>Letters of any script and digits.</summary>
    public static bool CheckStringOnlyWord(string text) => Logics.Names.IsOneWord(text);

    /// <summary>The same, with spaces and the signs that a sentence needs.</summary>
    public static bool CheckStringOnlyWordAndSomeSpecialCharacters(string text) => OnlySentences().IsMatch(text);

    /// <summary>The digits of a text as a number, or -1.</summary>
    public static int GetNumeric(string text) =>
        int.TryParse(string.Concat(text.Where(char.IsAsciiDigit)), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : -1;

    /// <summary>A language as the server names it; English for one that it does not know.</summary>
    public static Region.Language ConvertLanguage(LocalizeType type) => Languages.Of(type).Server;

    /// <summary>Whether one place on the road, as chapter and stage, is as far as another.</summary>
    public static bool IsOverCampaign((int Chapter, int Stage) currentCampaign, (int Chapter, int Stage) targetCampaign) =>
        currentCampaign.CompareTo(targetCampaign) >= 0;

    // From "!" to "=" is a range: it takes in quotes, brackets and the signs of arithmetic. After them come the same in full width, as Japanese and
    // Chinese keyboards write them, and the marks that only those languages have. Which wave and which dash a key writes depends on the system.
    // Their rare characters come in two halves.
    [GeneratedRegex(@"^(?:[\w〇\s!-=.,?+/();:<>~@#$%^&*'！-／：-＠［］～〜—―“”‘’…、。〈-】·・※-[_]]|[\uD840-\uD8BF][\uDC00-\uDFFF])*\z")]
    private static partial Regex OnlySentences();
}
