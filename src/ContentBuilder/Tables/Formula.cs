using System.Globalization;

namespace ContentBuilder.Tables;

/// <summary>
/// Works out what stands between {= and } in a cell: numbers, names of the row's loop, + - * / %, comparisons, brackets and the functions
/// listed in <see cref="Call"/>. A name that is no loop variable stands for itself, so that enumeration members need no quotes.
/// </summary>
internal ref struct Formula(string text, IReadOnlyDictionary<string, string> names, CurveBook curves)
{
    private int _at;

    /// <summary>Replaces every formula in a cell by its value.</summary>
    public static string Fill(string cell, IReadOnlyDictionary<string, string> names, CurveBook curves)
    {
        int open = cell.IndexOf("{=", StringComparison.Ordinal);
        while (open >= 0)
        {
            int close = cell.IndexOf('}', open);
            if (close < 0) throw new FormatException($"{cell}: a formula ends with }}");
            var formula = new Formula(cell[(open + 2)..close], names, curves);
            string value = formula.Evaluate();
            cell = string.Concat(cell.AsSpan(0, open), value, cell.AsSpan(close + 1));
            open = cell.IndexOf("{=", open + value.Length, StringComparison.Ordinal);
        }

        return cell;
    }

    private string Evaluate()
    {
        string value = Comparison();
        return _at == text.Length ? value : throw Fault("something is left over");
    }

    private string Comparison()
    {
        string left = Sum();
        foreach (string sign in new[] { "<=", ">=", "==", "!=", "<", ">" })
        {
            if (!Take(sign)) continue;
            string right = Sum();
            int order = IsNumber(left) && IsNumber(right) ? Number(left).CompareTo(Number(right)) : string.CompareOrdinal(left, right);
            bool holds = sign switch { "<=" => order <= 0, ">=" => order >= 0, "==" => order == 0, "!=" => order != 0, "<" => order < 0, _ => order > 0 };
            return holds ? "1" : "0";
        }

        return left;
    }

    private string Sum()
    {
        string value = Product();
        while (true)
        {
            if (Take("+")) value = Text(Number(value) + Number(Product()));
            else if (Take("-")) value = Text(Number(value) - Number(Product()));
            else return value;
        }
    }

    private string Product()
    {
        string value = Single();
        while (true)
        {
            if (Take("*")) value = Text(Number(value) * Number(Single()));
            else if (Take("/")) value = Text(Number(value) / Number(Single()));
            else if (Take("%")) value = Text(Number(value) % Number(Single()));
            else return value;
        }
    }

    private string Single()
    {
        if (Take("-")) return Text(-Number(Single()));
        if (Take("("))
        {
            string inner = Comparison();
            return Take(")") ? inner : throw Fault("a bracket is open");
        }

        int start = _at;
        while (_at < text.Length && (char.IsLetterOrDigit(text[_at]) || text[_at] is '_' or '.')) _at++;
        string word = text[start.._at];
        SkipSpaces();
        if (word.Length == 0) throw Fault("a value is missing");
        if (Take("(")) return Call(word, Arguments());
        if (names.TryGetValue(word, out string? value)) return value;
        return word.Contains('.') && names.ContainsKey(word.Split('.')[0]) ? throw Fault($"the list has no column {word.Split('.')[1]}") : word;
    }

    private List<string> Arguments()
    {
        var arguments = new List<string>();
        do arguments.Add(Comparison());
        while (Take(","));
        return Take(")") ? arguments : throw Fault("a bracket is open");
    }

    private readonly string Call(string name, List<string> a)
    {
        try
        {
            return name switch
            {
                "floor" => Text(Math.Floor(Number(a[0]))),
                "ceil" => Text(Math.Ceiling(Number(a[0]))),
                "round" => Text(Math.Round(Number(a[0]) / Step(a), MidpointRounding.AwayFromZero) * Step(a)),
                "min" => Text(a.Min(Number)),
                "max" => Text(a.Max(Number)),
                "pow" => Text(Math.Pow(Number(a[0]), Number(a[1]))),
                "if" => Number(a[0]) != 0 ? a[1] : a[2],
                "pick" => a[1 + (((int)Number(a[0]) - 1) % (a.Count - 1))], // pick(3, A, B) begins again: A
                "place" => Text(a.LastIndexOf(a[0]) is > 0 and var place ? place : throw Fault($"{a[0]} is not among them")), // place(B, A, B, C) is 2
                "share" => Text(Math.Floor(Number(a[0]) / Number(a[2])) + (Number(a[1]) <= Number(a[0]) % Number(a[2]) ? 1 : 0)),
                "lower" => a[0].ToLowerInvariant(),
                "pad" => ((int)Number(a[0])).ToString("D" + a[1], CultureInfo.InvariantCulture),
                "curve" => Text(curves.At(a[0], Number(a[1])) ?? throw Fault($"there is no curve {a[0]}")),
                "total" => Text(curves.Total(a[0], (int)Number(a[1]), (int)Number(a[2])) ?? throw Fault($"there is no curve {a[0]}")),
                _ => throw Fault($"there is no function {name}"),
            };
        }
        catch (ArgumentOutOfRangeException)
        {
            throw Fault($"{name} wants more values, or a number from 1 on");
        }
    }

    private static double Step(List<string> a) => a.Count > 1 ? Number(a[1]) : 1;

    private bool Take(string sign)
    {
        SkipSpaces();
        if (!text.AsSpan(_at).StartsWith(sign)) return false;
        _at += sign.Length;
        SkipSpaces();
        return true;
    }

    private void SkipSpaces()
    {
        while (_at < text.Length && text[_at] == ' ') _at++;
    }

    private static bool IsNumber(string word) => double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out _);

    private static double Number(string word) => double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out double value)
        ? value : throw new FormatException($"{word} is no number");

    private static string Text(double value) => Math.Round(value, 9).ToString("0.#########", CultureInfo.InvariantCulture);

    private readonly FormatException Fault(string what) => new($"{text}: {what}");
}
